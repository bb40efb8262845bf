import { useEffect, useRef, useState } from 'react';
import { usePlayerList } from '#/core/player';
import type { ListProps, SearchState } from '#/designsystem';
import { useLoadAccountInformation } from '#/identity';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { firstScreen } from '#/platform/firstScreen';
import { isAssetTypeSupported, type LibraryListContentType } from '../place/contentTypes';
import { useOnReconnection } from './data/useOnReconnection';
import type { LibraryListData } from '../cache/listData';
import { useListRef } from './useListRef';

export type LibraryListProps = {
  contentType: LibraryListContentType;
  /** The list belongs to the mini library or to the move-to picker. */
  isMiniLibrary?: boolean;
  refreshTimestamp?: number;
  onScroll?: ListProps<LibraryItemFragment>['onScroll'];
  data: LibraryListData;
  searchData?: SearchState;
};

// On its own, so that the rows stay the same array for as long as the query's do.
function useShownItems(libraryItems: LibraryListData['libraryItems']) {
  'use memo';
  return libraryItems?.filter(({ type }) => isAssetTypeSupported(type)) ?? [];
}

/** The list tells of its end only once, so after a failed page it would pass for complete. */
function useEndReached({ listKey, loadMore }: LibraryListData) {
  const failedKey = useRef<string>(undefined);

  function handleEndReached() {
    failedKey.current = undefined;
    // The client has logged the failure.
    loadMore().catch(() => (failedKey.current = listKey));
  }
  useOnReconnection(() => {
    if (failedKey.current === listKey) handleEndReached();
  });
  return handleEndReached;
}

export function useLibraryList({ data, searchData, isMiniLibrary, refreshTimestamp }: LibraryListProps) {
  const account = useLoadAccountInformation();
  const [isDemoPlaying, setIsDemoPlaying] = useState(false);
  const items = useShownItems(data.libraryItems);
  const loadMore = useEndReached(data);
  const isSearching = !!searchData?.isSearchInProgress;
  const isSearchActive = isSearching || !!searchData?.debouncedSearchValue;
  // Under a search the field must stay, or it would lose the keyboard in the middle of a word.
  const isWaiting = data.isLoading || (data.isRefetchInProgress && !isSearchActive);
  const isPageLoading = account.isLoading || (items.length === 0 && isWaiting);

  useEffect(() => {
    if (!isPageLoading) firstScreen.markDrawn();
  }, [isPageLoading]);

  usePlayerList({ listKey: isMiniLibrary ? undefined : data.listKey, items, loadMoreData: data.loadMore });

  function refresh() {
    void data.refetch();
    void account.refetch();
  }
  const listRef = useListRef({ refreshTimestamp, refresh, isRefreshing: data.isRefetchInProgress });

  return {
    listRef,
    items,
    isPageLoading,
    isSearchActive,
    isRefreshing: data.isRefetchInProgress && !isSearching,
    // Pulling would take the demonstration away while it plays.
    bounces: !isDemoPlaying,
    setIsDemoPlaying,
    refresh,
    loadMore,
  };
}
