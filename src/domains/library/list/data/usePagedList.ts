import { NetworkStatus } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { settled } from '#/foundation/async';
import type { LibraryListData } from '../../cache/listData';
import { pagesOf, type ListSource, type PagedVariables, type Pages } from '../../cache/pages';

/** One further page at a time. The page of a list that a search has replaced doesn't hold the new list up. */
function useLoadMore(listKey: string, pages: Pages, hasNextPage: boolean) {
  const running = useRef(new Set<string>());
  const [runningKeys, setRunningKeys] = useState<string[]>([]);

  function loadMore() {
    if (!hasNextPage || running.current.has(listKey)) return Promise.resolve([]);
    setRunningKeys([...running.current.add(listKey)]);
    return pages.fetchNext().finally(() => {
      running.current.delete(listKey);
      setRunningKeys([...running.current]);
    });
  }
  return { loadMore, isLoadingMore: runningKeys.includes(listKey) };
}

/** What the top of the library, a folder and an album have in common: cached rows at once, then the backend's. */
export function usePagedList<Data, Variables extends PagedVariables>(source: ListSource<Data, Variables>) {
  const { query, variables, feedOf } = source;
  const pages = pagesOf(useApolloClient(), source);
  const watched = useQuery<Data, Variables>(query, { variables, fetchPolicy: 'cache-and-network' });
  const { networkStatus, error, refetch } = watched;
  const result = watched.dataState === 'complete' ? (watched.data as Data) : undefined;
  const feed = result && feedOf(result);
  const listKey = JSON.stringify(variables);
  const more = useLoadMore(listKey, pages, !!feed?.pageInfo.hasNextPage);

  const data: LibraryListData = {
    listKey,
    isLoading: networkStatus === NetworkStatus.loading,
    libraryItems: feed?.items,
    ...more,
    refetch: () => settled(refetch()),
    isRefetchInProgress: networkStatus === NetworkStatus.refetch,
    error,
  };
  return { data, result, pages, isInputChanging: networkStatus === NetworkStatus.setVariables };
}
