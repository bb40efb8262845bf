import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { PlaybackStatus } from '#/platform/backgroundPlayer/types';
import { playerUnpause } from '../actions/transport';
import { playerStore } from '../store/playerStore';
import { getCastClient } from './castClient';
import { isHandingOver, startCasting } from './startCasting';

/** Lock screen and headset start the local player without asking. In a session their play is the receiver's. */
export function keepPhoneSilent({ state, queueId }: PlaybackStatus) {
  const { currentItem, googleCastPlayerState, queueId: currentQueueId } = playerStore.getState();
  const hasStarted = (state === 'playing' || state === 'loading') && queueId === currentQueueId;
  if (!hasStarted || !currentItem || !getCastClient() || isHandingOver()) return;
  backgroundPlayer
    .pause()
    .catch((error) => log.warn('[Google cast] Failed to silence the phone', EventIds.GoogleCastError, error));
  if (googleCastPlayerState === 'Paused') void playerUnpause();
  if (googleCastPlayerState === 'Reached end')
    void startCasting({ url: currentItem.url, title: currentItem.title });
}
