import { DarkTheme, type Theme } from '@react-navigation/native';
import { palette } from './palette';

export const ThemeBackgroundColor = palette.neutral[1000];

export const NavigationTheme: Theme = {
  dark: true,
  fonts: DarkTheme.fonts,
  colors: {
    primary: palette.primary[300],
    background: 'transparent',
    card: palette.neutral[900],
    text: palette.neutral[50],
    border: palette.neutral[50],
    notification: palette.danger[500],
  },
};
