import { StyleSheet, View } from 'react-native';
import { GenericErrorView, GenericStateView, List, Loading, spacing } from '#/designsystem';
import { DollarSignOutline } from '../icons';
import { openEarningsArticle } from './links';
import { openPayoutRequestBottomSheet } from './payout/sheetStores';
import { PayoutHistoryListItem } from './PayoutHistoryListItem';
import { ReleasesEarningsFooter } from './ReleasesEarningsFooter';
import { ReleasesEarningsHeader } from './ReleasesEarningsHeader';
import { useReleasesEarnings, type ReleasesEarningsStore } from './useReleasesEarnings';
import { withdraw } from './withdraw';

export function ReleasesEarningsScreen() {
  return <ReleasesEarningsScreenTemplate store={useReleasesEarnings()} />;
}

const EmptyHistory = () => (
  <GenericStateView
    icon={{ Component: DollarSignOutline, size: 40 }}
    title="You haven't withdrawn anything yet."
    subtitle="As soon as we get your cash from streaming services, you'll be able to withdraw it. That usually takes about 2-3 months from when the track is sold or streamed."
    button={{ primary: { title: 'Learn more', onPress: openEarningsArticle } }}
    headerStyles={{ marginBottom: spacing.xl }}
  />
);

export function ReleasesEarningsScreenTemplate({
  store: { state, actions },
}: {
  store: ReleasesEarningsStore;
}) {
  const { data, isLoading, isRefetching } = state.releasesEarnings;
  if (isLoading) return <Loading />;
  if (!data) return <GenericErrorView onPressRetry={actions.refetchReleasesEarnings} />;

  const {
    royaltiesBalance: balance,
    royaltiesPayoutHistory: { payouts },
  } = data;
  return (
    <View style={styles.column}>
      <List
        data={payouts}
        keyExtractor={(_, index) => String(payouts.length - index)}
        renderItem={({ item }) => <PayoutHistoryListItem item={item} />}
        ListHeaderComponent={
          <ReleasesEarningsHeader balance={balance} hasPayoutHistory={payouts.length > 0} />
        }
        ListEmptyComponent={<EmptyHistory />}
        contentContainerStyle={styles.content}
        onRefresh={actions.refetchReleasesEarnings}
        refreshing={isRefetching}
      />
      {balance.amount > 0 && (
        <ReleasesEarningsFooter
          isLoading={state.payoutRequest.isLoading}
          // The service has the balance already, and would refuse to say what another payout of it gives.
          onWithdraw={() => (state.isPayoutRunning ? openPayoutRequestBottomSheet() : withdraw(actions))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 }, content: { paddingHorizontal: spacing.md } });
