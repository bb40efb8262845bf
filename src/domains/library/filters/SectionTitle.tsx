import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';

export function SectionTitle({ title }: { title: string }) {
  return (
    <View style={styles.line}>
      <Text role="heading" size="md" contrast="low" numberOfLines={1}>
        {title}
      </Text>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
  },
  rule: { flex: 1, height: 1, backgroundColor: palette.neutral[700] },
});
