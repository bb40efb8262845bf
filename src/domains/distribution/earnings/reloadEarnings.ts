import type { ApolloClient } from '@apollo/client';
import { ReleasesEarningsQuery } from './earnings.generated';

/** The tab follows through the cache. Gives nothing when no answer comes; the tab then keeps what it has. */
export const reloadEarnings = (client: ApolloClient) =>
  client
    .query({
      query: ReleasesEarningsQuery,
      fetchPolicy: 'network-only',
      // A request that is under way may be from before the payout.
      context: { queryDeduplication: false },
    })
    .then(
      ({ data }) => data,
      () => undefined,
    );
