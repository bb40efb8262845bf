/*
 * Draws a short text in the middle of a horizontal rule.
 */
import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';

export function SeparatorWithText({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text size="sm" contrast="low" style={styles.text}>
        {text}
      </Text>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Both lines have flex: 1, so they share the width the text leaves over and keep it centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.sm,
  },
  line: { flex: 1, height: 1, backgroundColor: palette.neutral[800] },
  text: { fontSize: 12, textAlign: 'center' },
});
