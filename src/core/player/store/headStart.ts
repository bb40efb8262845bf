import type { Store } from '#/foundation/store';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { PlayerStore } from './playerState';

let headStart: Promise<void> | undefined;

/** What can wait for the sound waits for this: redraws, logs and analytics. The sound itself never does. */
export const getHeadStart = () => headStart;

/** Call right before a track begins to load. It lasts until the loading is over, or a spinner is due. */
export function giveHeadStart(store: Store<PlayerStore>) {
  if (!backgroundPlayer.headStartMs) return;
  headStart ??= new Promise((resolve) => {
    const timer = setTimeout(end, backgroundPlayer.headStartMs);
    const unsubscribe = store.subscribe(({ playerState }) => playerState !== 'Loading' && end());
    function end() {
      clearTimeout(timer);
      unsubscribe();
      headStart = undefined;
      resolve();
    }
  });
}
