import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { mapLibraryItemsToPlayerItem } from '../items';
import { dispatch, playerStore } from '../store/playerStore';
import { setLoadMoreData, updatePlayerQueueWithFetchedMoreData, type LoadMoreData } from './paging';

type PlayerList = {
  /**
   * Names what the list shows: its folder, search, filter and order. A queue grows only by pages of the key it
   * began with. Lists that play nothing, such as pickers, give none.
   */
  listKey: string | undefined;
  items: readonly LibraryItemFragment[] | null | undefined;
  loadMoreData: LoadMoreData;
};

/** What a list has gained at its end. An upload that appears on top is not queued. */
function itemsBeyondQueue(items: readonly LibraryItemFragment[]) {
  const queued = new Set(playerStore.getState().tracksQueue.map(({ id }) => id));
  return items.slice(items.findLastIndex(({ id }) => queued.has(id)) + 1);
}

/**
 * All that a list does for the player. While its screen has the focus, a play builds the queue from its items.
 * As long as it is mounted, that queue grows with it, and asks it for a page at every change of track.
 */
export function usePlayerList({ listKey, items, loadMoreData }: PlayerList) {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (listKey === undefined || !isFocused) return;
    dispatch({ type: 'showList', listKey, items: mapLibraryItemsToPlayerItem(items) });
    return () => dispatch({ type: 'hideList', listKey });
  }, [listKey, items, isFocused]);

  useEffect(() => {
    if (listKey === undefined || !items || listKey !== playerStore.getState().queueListKey) return;
    void updatePlayerQueueWithFetchedMoreData(listKey, itemsBeyondQueue(items));
  }, [listKey, items]);

  useEffect(
    () => (listKey === undefined ? undefined : setLoadMoreData(listKey, loadMoreData)),
    [listKey, loadMoreData],
  );
}
