import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons';

export type TouchableIconProps = Omit<PressableProps, 'children' | 'style'> & {
  Icon: IconComponent;
  size: number;
  color?: string;
  doNotIncreaseHitSlop?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SmallestTarget = 44;

/** Give it an `accessibilityLabel` that says what it does: without one it is named after its icon. */
export function TouchableIcon({
  Icon,
  size,
  color,
  doNotIncreaseHitSlop,
  accessibilityLabel,
  style,
  ...rest
}: TouchableIconProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? Icon.displayName}
      hitSlop={doNotIncreaseHitSlop ? 0 : Math.max(Math.round((SmallestTarget - size) / 2), 0)}
      {...rest}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <Icon size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.4 } });
