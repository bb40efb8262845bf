import { useEffect } from 'react';
import { log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { playerStore } from '../store/playerStore';

const ReadEveryMs = 250;

async function readPosition() {
  const before = playerStore.getState();
  const { trackId, position } = await backgroundPlayer.getStatus();
  // A report that came meanwhile, of a seek perhaps, is newer than this answer.
  if (playerStore.getState() === before && trackId === before.currentItem?.id)
    playerStore.set('setPlaybackPosition', { playbackPosition: position });
}

/** Only a running track moves by itself: every other change of position comes with a status report. */
export function usePlaybackPosition() {
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const read = () =>
      readPosition().catch((error) => log.debug('Player - Failed to read the position', error));
    const unsubscribe = playerStore.subscribe(({ playerState }, previous) => {
      if (playerState === previous.playerState) return;
      clearInterval(timer);
      if (playerState === 'Playing') timer = setInterval(read, ReadEveryMs);
    });
    return () => {
      unsubscribe();
      clearInterval(timer);
    };
  }, []);
}
