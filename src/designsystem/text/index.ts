export { Text, type TextProps, type TextSize } from './Text';
export { useOneLine } from './useOneLine';
