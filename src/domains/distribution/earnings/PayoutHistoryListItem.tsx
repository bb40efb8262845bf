import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import { formatDate } from '#/foundation/text';
import type { PayoutHistoryItemFragment } from './earnings.generated';

function describeStatus({ status, liftingFeeLabel }: PayoutHistoryItemFragment) {
  const color = palette.danger[200];
  const rejection = liftingFeeLabel
    ? `Your payment was rejected with a lifting fee of ${liftingFeeLabel}`
    : 'Your payment was rejected with lifting fees.';
  return {
    Completed: { value: 'Confirmed' },
    Pending: { value: 'Withdrawal pending' },
    RejectedFeeCharged: { value: rejection, color },
    Error: { value: 'There was a problem with your withdrawal. Please try again.', color },
  }[status];
}

const Divider = () => <View style={styles.divider} />;

const Pair = ({ label, value, color }: { label: string; value?: string; color?: string }) => (
  <View>
    <Text size="sm" contrast="low">
      {label}
    </Text>
    <Text color={color}>{value}</Text>
  </View>
);

export function PayoutHistoryListItem({ item }: { item: PayoutHistoryItemFragment }) {
  return (
    <View accessible testID="payout-row" style={styles.card}>
      <Pair label="Date" value={formatDate(item.creationTime, 'MMM D, YYYY')} />
      <Divider />
      <Pair label="Status" {...describeStatus(item)} />
      <Divider />
      <Pair label="Amount" value={item.amountLabel} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    padding: spacing.md,
    marginBottom: spacing.sm,
    borderRadius: spacing.xs,
    backgroundColor: palette.neutral[900],
  },
  divider: { height: 1, backgroundColor: palette.neutral[800] },
});
