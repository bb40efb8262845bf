import type { Theme } from '@react-navigation/native';
import { palette } from './palette';

export const ThemeBackgroundColor = palette.neutral[1000];

// The family of all other text; the navigator's own choice is another one in a browser.
const font = <Weight extends string>(fontWeight: Weight) => ({ fontFamily: 'System', fontWeight });

export const NavigationTheme: Theme = {
  dark: true,
  fonts: { regular: font('400'), medium: font('500'), bold: font('600'), heavy: font('700') },
  colors: {
    primary: palette.primary[300],
    background: 'transparent',
    card: palette.neutral[900],
    text: palette.neutral[50],
    border: palette.neutral[50],
    notification: palette.danger[500],
  },
};
