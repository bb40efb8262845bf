import { StyleSheet, View } from 'react-native';
import { fontSizes, spacing, Text } from '#/designsystem';
import type { RoyaltiesBalanceFragment } from './earnings.generated';

export function ReleasesEarningsHeader({
  balance,
  hasPayoutHistory,
}: {
  balance: RoyaltiesBalanceFragment;
  hasPayoutHistory: boolean;
}) {
  const hasBalance = balance.amount !== 0 || hasPayoutHistory;
  return (
    <>
      <View style={styles.block}>
        <Text size="lg" role="heading">
          {hasBalance ? 'Balance' : 'No balance'}
        </Text>
        {hasBalance && (
          <View accessible style={styles.amountRow}>
            <Text size="jb" maxFontSizeMultiplier={1} style={styles.amount}>
              {balance.currencySymbol + balance.amountLabel}
            </Text>
            <Text>{balance.currencyCode}</Text>
          </View>
        )}
      </View>
      {hasPayoutHistory && (
        <Text size="lg" role="heading" style={styles.caption}>
          Withdrawals history
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 120, justifyContent: 'center', paddingVertical: spacing.md },
  amountRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: spacing.xxs },
  amount: { fontWeight: '500', lineHeight: fontSizes.jb + spacing.xs, flexShrink: 1 },
  caption: { marginBottom: spacing.xs },
});
