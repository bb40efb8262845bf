import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { PlayerItem } from '../items';
import { mapPlayerItemToQueueTrack } from '../queue/queueTrack';
import { getHeadStart, giveHeadStart } from '../store/headStart';
import { activePlayState } from '../store/playerState';
import { dispatch, playerStore } from '../store/playerStore';
import { playerDisplayError } from './playerDisplayError';
import { hasSetupPlayer, setupAudioPlayer } from './setupAudioPlayer';
import { isTrackPositionReachedEnd, playerPause, playerSeekTo, playerUnpause } from './transport';

type PlayOptions = { seekToSeconds?: number; prepareOnly?: boolean };

let lastQueueId = 0;

/** Hands the store's queue to the native player, unless a later play or a reset has taken its place. */
async function setPlayerQueue(queueId: number, shouldPlay: boolean) {
  if (!hasSetupPlayer()) await setupAudioPlayer();
  const state = playerStore.getState();
  if (state.queueId !== queueId || !state.currentItem) return;
  const { id, url, title } = state.currentItem;
  const tracks = state.tracksQueue.length
    ? state.tracksQueue.map(mapPlayerItemToQueueTrack)
    : [{ id, url, title }];
  await backgroundPlayer.setQueue({
    queueId,
    tracks,
    startIndex: tracks.findIndex((track) => track.id === id),
    position: state.playbackPosition,
    // While casting, the change of the current item starts the receiver.
    shouldPlay: shouldPlay && !state.isGoogleCastConnected,
  });
}

async function start(item: PlayerItem, begin: (queueId: number) => Promise<void>) {
  const queueId = ++lastQueueId;
  try {
    await begin(queueId);
    await getHeadStart();
    appEvents.emit(TavroInternalEvent.General.HasPerformMajorAction);
    log.debug(`Player - Playing will start for "${item.id}"`);
  } catch (error) {
    // The item's address carries a signature, which does not belong in a log.
    log.error('Player - Failed playing', EventIds.PlayerFailedPlaying, error, {
      id: item.id,
      title: item.title,
    });
    playerDisplayError(error);
    if (playerStore.getState().queueId === queueId) dispatch({ type: 'fail' });
  }
}

function isLoadedAlone({ id }: PlayerItem) {
  const { currentItem, tracksQueue, libraryAudioItems, playerState } = playerStore.getState();
  const isLoaded = currentItem?.id === id && (playerState === 'Playing' || playerState === 'Paused');
  return isLoaded && !tracksQueue.length && !libraryAudioItems.length;
}

/** For the current item, which becomes `item` without a break, and the last to be played. */
export async function playerGoOnAlone(item: PlayerItem) {
  const others = playerStore.getState().tracksQueue.flatMap(({ id }) => (id === item.id ? [] : [id]));
  dispatch({ type: 'goOnAlone', item });
  // Before the set-up, the play that waits for it finds the queue empty.
  if (!others.length || !hasSetupPlayer()) return;
  await backgroundPlayer
    .remove(others)
    .catch((error) => log.warn('Player - Failed to leave the queue', EventIds.PlayerFailedPlayback, error));
}

async function goOnWith(item: PlayerItem, { seekToSeconds, prepareOnly }: PlayOptions) {
  await Promise.all([
    playerGoOnAlone(item),
    seekToSeconds !== undefined && playerSeekTo(seekToSeconds),
    !prepareOnly && playerUnpause(),
  ]);
}

/** Plays the item in a queue of the list on screen, or alone when that list does not hold it. Never fails. */
export function playerPlay(item: PlayerItem, options: PlayOptions = {}) {
  log.debug(`Player - Register "${item.id}"`, options);
  return start(item, (queueId) => {
    if (isLoadedAlone(item)) return goOnWith(item, options);
    giveHeadStart(playerStore);
    dispatch({ type: 'play', queueId, item, position: options.seekToSeconds ?? 0 });
    return setPlayerQueue(queueId, !options.prepareOnly);
  });
}

const retry = (item: PlayerItem) =>
  start(item, (queueId) => {
    dispatch({ type: 'retry', queueId });
    return setPlayerQueue(queueId, true);
  });

async function resume() {
  if (await isTrackPositionReachedEnd()) await playerSeekTo(0);
  await playerUnpause();
}

/** True when it played or resumed the item, false when it paused. */
export async function playerToggle(item: PlayerItem) {
  const state = playerStore.getState();
  const playState = activePlayState(state);
  if (state.currentItem?.id !== item.id) await playerPlay(item);
  else if (playState === null && state.hasFailed) await retry(item);
  else if (playState === 'Paused') await resume();
  else {
    await playerPause();
    return false;
  }
  return true;
}
