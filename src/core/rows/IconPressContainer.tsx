/*
 * Wraps an icon in a round pressable area whose background changes while pressed. The colours have
 * defaults, and what is not named in the parameters, children and `onPress` included, passes
 * straight through to the touchable.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { CommonHitSlopProps, palette, TouchableBackgroundColor } from '#/designsystem';

type Props = PropsWithChildren<{
  onPress?: () => unknown;
  defaultColor?: string;
  pressedColor?: string;
  disabled?: boolean;
  /**
   * Applied after the base circle, so it can override the size or the radius.
   */
  styles?: ViewStyle;
  accessibilityLabel?: string;
}>;

export function IconPressContainer({
  defaultColor = palette.neutral[900],
  pressedColor = palette.neutral[800],
  styles,
  ...rest
}: Props) {
  return (
    <TouchableBackgroundColor
      defaultColor={defaultColor}
      pressedColor={pressedColor}
      hitSlop={CommonHitSlopProps}
      style={[base.circle, styles]}
      {...rest}
    />
  );
}

/**
 * A radius of 20 is more than half of 36, so the shape is a full circle. A size above 40 set
 * through `styles` needs a larger radius to stay one.
 */
const base = StyleSheet.create({
  circle: { width: 36, height: 36, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
