export { getTextColor, getTransparentColor, type ButtonVariant } from './colors';
export * from './constants';
export { palette } from './palette';
export { fontSizes, fontSpacing, spacing } from './scales';
export { NavigationTheme, ThemeBackgroundColor } from './theme';
export { hitSlopFor } from './touchArea';
