/*
 * Draws a box with an optional tick beside its children, and keeps no state: the tick changes only
 * when the owner passes a new `isChecked`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckIcon, CommonBorderRadius, palette, spacing } from '#/designsystem';

type Props = {
  isChecked: boolean;
  /**
   * Gets the wanted value, not the present one: a press while `isChecked` is false calls it with
   * true.
   */
  onChange: (isChecked: boolean) => void;
  accessibilityLabel: string;
  children: ReactNode;
};

/** The small check box in the composer's row of controls. */
export function Checkbox({ isChecked, onChange, accessibilityLabel, children }: Props) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={accessibilityLabel}
      hitSlop={6}
      onPress={() => onChange(!isChecked)}
      style={styles.row}
    >
      <View style={[styles.box, isChecked && styles.checked]}>
        {isChecked && <CheckIcon size={15} color={palette.neutral[900]} />}
      </View>
      {children}
    </Pressable>
  );
}

/**
 * The row is at least 36 high, and the `hitSlop` of 6 above and below brings the touch area to at
 * least 48.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 36, minWidth: '30%' },
  box: {
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: CommonBorderRadius.sm,
    borderColor: palette.neutral[50],
  },
  checked: { backgroundColor: palette.neutral[50] },
});
