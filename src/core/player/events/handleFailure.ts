import type { ApolloClient } from '@apollo/client';
import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { PlaybackFailure } from '#/platform/backgroundPlayer/types';
import { playerDisplayError } from '../actions/playerDisplayError';
import type { PlayerItem } from '../items';
import { mapPlayerItemToQueueTrack } from '../queue/queueTrack';
import { dispatch, playerStore } from '../store/playerStore';
import { fetchFreshUrl } from './fetchFreshUrl';

/** A second failure this near the first is the file's fault. Further on, the new address may have expired too. */
const SamePlaceSeconds = 5;

function giveUp(message: string, error?: unknown) {
  log.warn('Player - Failed during playback', EventIds.PlayerFailedPlayback, error, { message });
  playerDisplayError(message);
  dispatch({ type: 'fail' });
}

async function renewAddress(client: ApolloClient, item: PlayerItem, message: string) {
  dispatch({ type: 'renew' });
  const { renewal } = playerStore.getState();
  const isStillWanted = () => playerStore.getState().renewal === renewal;
  try {
    const url = await fetchFreshUrl(client, item);
    if (!isStillWanted()) return;
    if (!url) return giveUp(message);
    dispatch({ type: 'renewed', url });
    await backgroundPlayer.replace(mapPlayerItemToQueueTrack({ ...item, url }));
  } catch (error) {
    if (isStillWanted()) giveUp(message, error);
  }
}

/** A browser does not tell an expired address from a broken file, so every failure gets one fresh address. */
export async function handleFailure(client: ApolloClient, { status, message }: PlaybackFailure) {
  const { currentItem, queueId, renewal } = playerStore.getState();
  if (status.queueId !== queueId || status.trackId !== currentItem?.id) return;
  // A headset or the lock screen has tried the old address once more. The new one is on its way.
  if (renewal?.isPending) return;
  if (renewal && Math.abs(status.position - renewal.position) < SamePlaceSeconds) giveUp(message);
  else await renewAddress(client, currentItem, message);
}
