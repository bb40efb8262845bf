import { useApolloClient } from '@apollo/client/react';
import { useRootLibrarySortAndFilters } from '../../filters/librarySortAndFiltersStore';
import { refetchPendingItems } from '../../pending';
import { MyLibraryQuery } from '../../cache/queries';
import { useLibraryItemPreviewGeneratedSubscription } from './subscriptions';
import { useLibraryContent } from './useLibraryContent';

export function useMyLibraryQuery({ skipSortAndFilters }: { skipSortAndFilters?: boolean } = {}) {
  const client = useApolloClient();
  const { rootLibrary } = useRootLibrarySortAndFilters();
  const { data, searchData } = useLibraryContent({
    query: MyLibraryQuery,
    feedOf: (result) => result.library,
    place: {},
    setting: skipSortAndFilters ? null : rootLibrary,
    newerItemsDelayMs: 2500,
  });
  useLibraryItemPreviewGeneratedSubscription();

  function refetch() {
    void refetchPendingItems(client);
    return data.refetch();
  }
  return { data: { ...data, refetch }, searchData };
}
