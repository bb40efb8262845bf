import { StyleSheet, View } from 'react-native';
import { spacing, Text } from '#/designsystem';

export function RowTexts({ title, subtitle }: { title: string; subtitle?: string | null }) {
  return (
    <View style={rowStyles.texts}>
      <Text numberOfLines={1}>{title}</Text>
      {!!subtitle && (
        <Text size="sm" contrast="low" numberOfLines={1}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

/** Rows of people and rows that lead elsewhere stand in one list, and must line up. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1 },
});
