import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { CastClient, ReceiverState } from '#/platform/cast/types';
import { playerStore } from '../store/playerStore';
import { isHandingOver, setGoogleCastPlayerState, startCasting } from './startCasting';

const ShownStates = {
  buffering: 'Loading',
  loading: 'Loading',
  playing: 'Playing',
  paused: 'Paused',
} as const;

/** The silent local player keeps the receiver's place, so that the music can go on from it at any time. */
function moveLocalPlayer(position: number | undefined) {
  if (!position) return;
  backgroundPlayer
    .seekTo(position)
    .catch((error) =>
      log.warn('[Google cast] Failed to follow the receiver', EventIds.GoogleCastError, error),
    );
}

function handleEnd(duration: number | undefined) {
  moveLocalPlayer(duration);
  setGoogleCastPlayerState('Reached end');
}

function handleState(state: ReceiverState | undefined) {
  if (state !== 'idle') setGoogleCastPlayerState((state && ShownStates[state]) ?? null);
  else if (playerStore.getState().googleCastPlayerState === 'Reached end')
    playerStore.set('setDoGoogleCastReplay', { doGoogleCastReplay: startCasting });
}

const aboutCurrentItem =
  <Report>(handle: (report: Report) => void) =>
  (report: Report) => {
    if (playerStore.getState().currentItem && !isHandingOver()) handle(report);
  };

export function syncCastStatusWithTrackPlayer(client: CastClient) {
  const removers = [
    client.onProgress(aboutCurrentItem(moveLocalPlayer)),
    client.onEnded(aboutCurrentItem(handleEnd)),
    client.onState(aboutCurrentItem(handleState)),
  ];
  return () => removers.forEach((remove) => remove());
}
