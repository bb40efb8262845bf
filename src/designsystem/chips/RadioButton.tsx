import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { palette, spacing } from '../tokens';

/** Only the ring: the row that holds it takes the presses and carries the role. */
export function RadioButton({ isSelected, isDisabled }: { isSelected?: boolean; isDisabled?: boolean }) {
  const borderWidth = useSharedValue(1);
  useEffect(() => borderWidth.set(withTiming(isSelected ? 4 : 1)), [borderWidth, isSelected]);
  const border = useAnimatedStyle(() => ({ borderWidth: borderWidth.get() }));

  return (
    <Animated.View
      style={[styles.ring, isSelected && styles.selected, isDisabled && styles.disabled, border]}
    />
  );
}

const styles = StyleSheet.create({
  ring: { width: spacing.md, height: spacing.md, borderRadius: 99, borderColor: palette.neutral[400] },
  selected: { borderColor: palette.neutral[50] },
  disabled: { opacity: 0.5 },
});
