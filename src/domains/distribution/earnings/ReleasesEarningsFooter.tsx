import { Pressable, StyleSheet, View } from 'react-native';
import { Button, InfoOutlined, palette, spacing, Text } from '#/designsystem';
import { openRoyaltiesHelp } from './links';

export function ReleasesEarningsFooter({
  isLoading,
  onWithdraw,
}: {
  isLoading: boolean;
  onWithdraw: () => unknown;
}) {
  return (
    <View style={styles.row}>
      <Pressable role="link" onPress={openRoyaltiesHelp} style={styles.help}>
        <InfoOutlined size={18} color={palette.neutral[300]} />
        <Text color={palette.neutral[300]}>Help</Text>
      </Pressable>
      <Button isRounded title="Withdraw" isLoading={isLoading} onPress={onWithdraw} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    borderTopWidth: 1,
    borderTopColor: palette.neutral[800],
  },
  help: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  button: { minWidth: 160, paddingVertical: spacing.sm },
});
