import { RepeatMode } from '#/platform/backgroundPlayer/types';
import type { PlayerStore } from '../store/playerState';

/** Only repeating the whole queue leads from one of its ends to the other. */
export function neighbours({ tracksQueue, currentItem, repeatMode }: PlayerStore) {
  const index = tracksQueue.findIndex(({ id }) => id === currentItem?.id);
  const wraps = index >= 0 && repeatMode === RepeatMode.Queue;
  return {
    isPreviousIconVisible: index > 0 || wraps,
    isNextIconVisible: index < tracksQueue.length - 1 || wraps,
  };
}
