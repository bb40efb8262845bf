/*
 * Joins the cached earnings, a refresh and the question of what a payout would give into one state
 * and actions object. Reloads reach `data` through the Apollo cache, so nothing is copied into
 * local state. Asking and paying have separate flags: `isAsking` belongs to this hook, while
 * `isPayoutRunning` follows the shared mutation key and so also shows a payout started in the
 * sheet.
 */
import { NetworkStatus } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useBusyAction } from '#/designsystem';
import { DistributionErrors } from '../errors';
import { useRefreshAll } from '../figures/useRefreshAll';
import { ReleasesEarningsQuery, RoyaltiesPayoutRequestQuery } from './earnings.generated';
import { useIsPayoutRunning } from './payout/useCreatePayoutRequest';
import { reloadEarnings } from './reloadEarnings';

export type ReleasesEarningsStore = ReturnType<typeof useReleasesEarnings>;

export function useReleasesEarnings() {
  const client = useApolloClient();
  const { data, loading, networkStatus, refetch } = useQuery(ReleasesEarningsQuery);
  const { onRefresh: refetchReleasesEarnings } = useRefreshAll([refetch]);
  const [isAsking, whileAsking] = useBusyAction();
  const isPayoutRunning = useIsPayoutRunning();

  // Resolves with undefined when the answer holds no request, and rejects on failure; the caller
  // puts either into words.
  async function fetchPayoutRequest() {
    // The whole balance is asked for, or 0 USD while no earnings are there.
    const input = {
      amount: data?.royaltiesBalance.amount ?? 0,
      currencyCode: data?.royaltiesBalance.currencyCode ?? 'USD',
    };
    const answer = await whileAsking(() =>
      client.query({
        query: RoyaltiesPayoutRequestQuery,
        variables: { input },
        // The tax can change while the balance stays, and a payout can't be taken back.
        fetchPolicy: 'network-only',
      }),
    ).catch((error: unknown) => {
      // The balance shown may be out of date, as when another device has withdrawn it.
      if (DistributionErrors.isRoyaltiesPayoutRequestError(error)) void reloadEarnings(client);
      // Thrown on so that the caller can explain it. The reload isn't awaited, so the explanation
      // doesn't wait for it.
      throw error;
    });
    return answer.data?.royaltiesPayoutRequest;
  }

  // With data at hand a reload doesn't count as loading, which keeps the figures on the screen.
  return {
    state: {
      releasesEarnings: {
        data,
        isLoading: loading && !data,
        isRefetching: networkStatus === NetworkStatus.refetch,
      },
      payoutRequest: { isLoading: isAsking },
      isPayoutRunning,
    },
    actions: { refetchReleasesEarnings, fetchPayoutRequest },
  };
}
