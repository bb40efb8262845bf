/*
 * Puts its children on a rounded card with a shadow. The background shades from neutral 800 to the
 * 900 tone, from top to bottom, as LinearGradient does when given no direction.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { palette, spacing } from '#/designsystem';

export function ShadowWrapper({ children }: PropsWithChildren) {
  return (
    <LinearGradient colors={[palette.neutral[800], palette.neutral[900]]} style={styles.card}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: spacing.sm,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
