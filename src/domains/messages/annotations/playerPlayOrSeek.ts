/*
 * Starts the item at the given second unless it is already current; then it seeks, and resumes if
 * not playing.
 */
import { playerPlay, playerSeekTo, playerStore, playerUnpause, type PlayerItem } from '#/core/player';

export function playerPlayOrSeek(item: PlayerItem, seekToSeconds: number) {
  const { currentItem, playerState } = playerStore.getState();
  if (currentItem?.id !== item.id) return void playerPlay(item, { seekToSeconds });
  void playerSeekTo(seekToSeconds);
  if (playerState !== 'Playing') void playerUnpause();
}
