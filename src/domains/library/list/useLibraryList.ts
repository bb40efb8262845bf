import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePlayerList } from '#/core/player';
import type { ListProps, ListRef } from '#/designsystem';
import { useLoadAccountInformation } from '#/identity';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { isAssetTypeSupported, type LibraryListContentType } from './contentTypes';
import { settled } from './data/pages';
import { useLibraryFolderContext } from './LibraryFolderContext';
import type { LibraryListData, LibrarySearchData } from './types';

export type LibraryListProps = {
  contentType: LibraryListContentType;
  /** The list belongs to the mini library or to the move-to picker. */
  isMiniLibrary?: boolean;
  refreshTimestamp?: number;
  onScroll?: ListProps<LibraryItemFragment>['onScroll'];
  data: LibraryListData;
  searchData?: LibrarySearchData;
};

const shownOf = (items: LibraryListData['libraryItems']) =>
  items?.filter(({ type }) => isAssetTypeSupported(type)) ?? [];

// A hook of its own, so that the rows stay the same array until the query's do.
function useShownItems({ libraryItems }: LibraryListData) {
  'use memo';
  return shownOf(libraryItems);
}

/** Each new time stamp, which a push notification brings, refreshes the list and shows its top. */
function useListRef(refreshTimestamp: number | undefined, refresh: () => void) {
  const listRef = useRef<ListRef<LibraryItemFragment>>(null);
  useScrollToTop(listRef);

  const showNewest = useEffectEvent(() => {
    refresh();
    listRef.current?.scrollToOffset({ offset: 0, animated: true });
  });
  useEffect(() => {
    if (refreshTimestamp) showNewest();
  }, [refreshTimestamp]);
  return listRef;
}

export function useLibraryList({ data, searchData, isMiniLibrary, refreshTimestamp }: LibraryListProps) {
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  const account = useLoadAccountInformation();
  const [isDemoPlaying, setIsDemoPlaying] = useState(false);
  const items = useShownItems(data);
  const isSearching = !!searchData?.isSearchInProgress;
  const isSearchActive = isSearching || !!searchData?.debouncedSearchValue;
  // Under a search the field must stay, or it would lose the keyboard in the middle of a word.
  const isWaiting = data.isLoading || (data.isRefetchInProgress && !isSearchActive);

  // The mini library may show the very rows of the tab beneath it, and must not take over that tab's queue.
  const listKey = isMiniLibrary ? `mini ${data.listKey}` : data.listKey;
  usePlayerList({
    listKey: isMoveToPickerLibraryFolder ? undefined : listKey,
    items,
    loadMoreData: data.loadMore,
  });

  function refresh() {
    void data.refetch();
    void account.refetch();
  }
  const listRef = useListRef(refreshTimestamp, refresh);

  return {
    listRef,
    items,
    isPageLoading: account.isLoading || (items.length === 0 && isWaiting),
    isSearchActive,
    isRefreshing: data.isRefetchInProgress && !isSearching,
    // Pulling would take the demonstration away while it plays.
    bounces: !isDemoPlaying,
    setIsDemoPlaying,
    refresh,
    loadMore: () => void settled(data.loadMore()),
  };
}
