import { EventIds, log } from '#/foundation/logging';
import { soundAlone } from '#/foundation/sound';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { getCastClient } from '../cast/castClient';
import { activePlayState } from '../store/playerState';
import { playerStore } from '../store/playerStore';
import { playerDisplayError } from './playerDisplayError';
import { hasSetupPlayer, setupAudioPlayer } from './setupAudioPlayer';

async function onCurrentItem(failure: string, eventId: EventIds, command: (itemId: string) => Promise<void>) {
  const itemId = playerStore.getState().currentItem?.id;
  if (itemId === undefined) return;
  try {
    // A second press can come while the first is still setting the player up.
    if (!hasSetupPlayer()) await setupAudioPlayer();
    await command(itemId);
  } catch (error) {
    log.error(failure, eventId, error, { itemId });
    playerDisplayError(error);
  }
}

const output = () => getCastClient() ?? backgroundPlayer;

export const playerPause = () =>
  onCurrentItem('Player - Failed pausing', EventIds.PlayerFailedPausing, () => output().pause());

const giveWay = () => void playerPause();

// Not at the press: a headset or the lock screen can start the player behind any screen.
playerStore.subscribe((now, before) => {
  const state = activePlayState(now);
  if (state !== activePlayState(before) && (state === 'Loading' || state === 'Playing')) soundAlone(giveWay);
});

export const playerUnpause = () =>
  onCurrentItem('Player - Failed unpausing', EventIds.PlayerFailedUnpausing, async (itemId) => {
    log.debug(`Player - Unpausing "${itemId}"`);
    await output().play();
    log.debug(`Player - Unpaused for "${itemId}"`);
  });

async function doGoogleCastSeekTo(position: number) {
  const { googleCastPlayerState, doGoogleCastReplay, currentItem, queueId } = playerStore.getState();
  if (googleCastPlayerState !== 'Reached end') await getCastClient()?.seek(position);
  else if (doGoogleCastReplay)
    await doGoogleCastReplay({ url: currentItem?.url, title: currentItem?.title, position });
  else
    return log.error('[Google cast][playerSeekTo] doGoogleCastReplay is undefined', EventIds.GoogleCastError);

  const now = playerStore.getState();
  if (now.queueId === queueId && now.currentItem?.id === currentItem?.id)
    await backgroundPlayer.seekTo(position);
}

export async function playerSeekTo(position: number) {
  if (!playerStore.getState().currentItem)
    return log.error('Cannot seek - Nothing is playing', EventIds.PlayerFailedSeeking);
  await onCurrentItem('Player - Failed seeking', EventIds.PlayerFailedSeeking, async (itemId) => {
    log.debug(`Player - Seeking "${itemId}" to ${position}`);
    await (getCastClient() ? doGoogleCastSeekTo(position) : backgroundPlayer.seekTo(position));
    log.debug(`Player - Seeked to "${itemId}" ${position}`);
  });
}

/** Asks the local player also while casting, which keeps it in step with the receiver. */
export async function isTrackPositionReachedEnd() {
  const { position, duration } = await backgroundPlayer.getStatus();
  return Math.round(position) === Math.round(duration);
}
