import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { RepeatMode } from '#/platform/backgroundPlayer/types';
import { playerStore } from '../store/playerStore';

const NextMode = { Off: RepeatMode.Queue, Queue: RepeatMode.Track, Track: RepeatMode.Off };

/** The store learns the mode from the native player's report, so it never shows one that was refused. */
async function changeRepeatMode(mode: RepeatMode, failure: string) {
  playerStore.set('changeRepeatMode', { isChangingRepeatMode: true });
  try {
    await backgroundPlayer.setRepeatMode(mode);
  } catch (error) {
    log.error(failure, EventIds.PlayerRepeatModeError, error);
  }
  playerStore.set('changedRepeatMode', { isChangingRepeatMode: false });
}

export const toggleRepeatMode_notThrowable = () =>
  changeRepeatMode(NextMode[playerStore.getState().repeatMode], 'Toggle repeat mode error');

export async function resetRepeatOneMode_notThrowable() {
  if (playerStore.getState().repeatMode === RepeatMode.Track)
    await changeRepeatMode(RepeatMode.Queue, 'Reset repeat one mode failed');
}
