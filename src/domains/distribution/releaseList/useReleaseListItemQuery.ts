import { useApolloClient } from '@apollo/client/react';
import { outdateRunningLoads } from './pages';
import { ReleaseListItemQuery } from './releaseList.generated';

export function useReleaseListItemQuery() {
  const client = useApolloClient();

  /** The answer reaches the row through the cache. If none comes, the old row stays. */
  async function fetchReleaseListItem({ variables }: { variables: { id: string } }) {
    outdateRunningLoads();
    await client.query({
      query: ReleaseListItemQuery,
      variables,
      fetchPolicy: 'network-only',
      errorPolicy: 'ignore',
    });
  }
  return { fetchReleaseListItem };
}
