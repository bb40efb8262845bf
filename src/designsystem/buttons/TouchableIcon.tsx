import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons';
import { hitSlopFor } from '../tokens';

type TouchableIconProps = Omit<PressableProps, 'children' | 'style'> & {
  Icon: IconComponent;
  size: number;
  color?: string;
  doNotIncreaseHitSlop?: boolean;
  style?: StyleProp<ViewStyle>;
};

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
      hitSlop={doNotIncreaseHitSlop ? 0 : hitSlopFor(size)}
      {...rest}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <Icon size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.4 } });
