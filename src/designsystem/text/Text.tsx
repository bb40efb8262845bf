import { createContext, use } from 'react';
import { StyleSheet, type TextProps as PlainTextProps } from 'react-native';
import { PlainText } from '#/platform/plainText';
import { fontSizes, fontSpacing, palette } from '../tokens';

export type TextSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl' | 'xxxl' | 'jb';

export type TextProps = PlainTextProps & {
  size?: TextSize;
  contrast?: 'low' | 'base';
  /** Replaces the colour that `contrast` would give. */
  color?: string;
  isLink?: boolean;
};

const IsInsideText = createContext(false);

/** A run nested in another `Text` keeps the size and colour of its sentence unless it names its own. */
export function Text({ size, contrast, color, isLink, onPress, disabled, style, ...rest }: TextProps) {
  const isRun = use(IsInsideText);
  const pressRole = isLink ? 'link' : 'button';
  return (
    <IsInsideText value>
      <PlainText
        accessibilityRole={onPress && pressRole}
        disabled={disabled}
        aria-disabled={disabled}
        onPress={disabled ? undefined : onPress}
        style={[
          !isRun && [sizes.md, looks.base],
          size && sizes[size],
          isLink && looks.link,
          contrast && looks[contrast],
          !!color && { color },
          style,
        ]}
        {...rest}
      />
    </IsInsideText>
  );
}

const step = (size: TextSize) => ({ fontSize: fontSizes[size], lineHeight: fontSpacing[size] as number });

const sizes = StyleSheet.create({
  xs: step('xs'),
  sm: step('sm'),
  md: step('md'),
  lg: step('lg'),
  xl: step('xl'),
  // The scale's own line height would tear a headline of two lines apart.
  xxl: { ...step('xxl'), lineHeight: 40 },
  xxxl: step('xxxl'),
  jb: step('jb'),
});

const looks = StyleSheet.create({
  base: { color: palette.neutral[50] },
  low: { color: palette.neutral[400] },
  link: { color: palette.primary[300], textDecorationLine: 'underline' },
});
