/*
 * Provides the two layout frames that the gallery sections share: a wrapping row with an optional
 * caption, and a bordered box of fixed height.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';

/** Variants side by side, wrapping at the edge. */
export function Row({ label, children }: PropsWithChildren<{ label?: string }>) {
  // The double negation turns an empty label into false; a bare empty string would be rendered as
  // a child outside a Text.
  return (
    <View style={styles.labelled}>
      {!!label && (
        <Text size="sm" contrast="low">
          {label}
        </Text>
      )}
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/** A small screen, for what fills the space it is given. */
export function Stage({ height, children }: PropsWithChildren<{ height: number }>) {
  return <View style={[styles.stage, { height }]}>{children}</View>;
}

const styles = StyleSheet.create({
  labelled: { gap: spacing.xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  stage: {
    flexGrow: 1,
    width: 340,
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: palette.neutral[800],
    borderRadius: spacing.sm,
    overflow: 'hidden',
  },
});
