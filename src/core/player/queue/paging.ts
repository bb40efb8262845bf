import { EventIds, log } from '#/foundation/logging';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { hasSetupPlayer } from '../actions/setupAudioPlayer';
import { mapLibraryItemsToPlayerItem } from '../items';
import { dispatch, playerStore } from '../store/playerStore';
import { mapPlayerItemToQueueTrack } from './queueTrack';

/** Fetches the list's next page and gives its items: none when there is no more, or it is on its way already. */
export type LoadMoreData = () => Promise<readonly LibraryItemFragment[] | null | undefined>;

const pagingFunctions = new Map<string, LoadMoreData>();

export function setLoadMoreData(listKey: string, loadMoreData: LoadMoreData) {
  pagingFunctions.set(listKey, loadMoreData);
  return () => void pagingFunctions.delete(listKey);
}

async function append(listKey: string, items: Awaited<ReturnType<LoadMoreData>>) {
  const { length } = playerStore.getState().tracksQueue;
  dispatch({ type: 'append', listKey, items: mapLibraryItemsToPlayerItem(items) });
  const added = playerStore.getState().tracksQueue.slice(length);
  // Before the set-up, the play that waits for it takes the longer queue along.
  if (added.length && hasSetupPlayer()) await backgroundPlayer.add(added.map(mapPlayerItemToQueueTrack));
}

/** Lengthens the queue, if it came from this list: by the given items, or else by the list's next page. */
export async function updatePlayerQueueWithFetchedMoreData(
  listKey: string,
  items?: readonly LibraryItemFragment[],
) {
  try {
    await append(listKey, items ?? (await pagingFunctions.get(listKey)?.()));
  } catch (error) {
    log.warn('Player - Failed to extend the queue', EventIds.PlayerFailedPlayback, error);
  }
}
