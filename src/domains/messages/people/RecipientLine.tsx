import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';

export function RecipientLine({ children }: PropsWithChildren) {
  return (
    <View style={styles.line}>
      <Text style={styles.label}>To:</Text>
      {children}
    </View>
  );
}

/** For the chips and the field after the label, whose first line is level with it however many follow. */
export const recipientsStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: spacing.xxs,
  paddingVertical: 10,
} as const;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    borderBottomWidth: 1,
    borderColor: palette.neutral[700],
    backgroundColor: palette.neutral[1000],
  },
  label: { marginTop: spacing.md },
});
