import { createElementPlayer } from './createElementPlayer';
import { listenToMediaKeys, showInMediaSession } from './mediaSession.web';
import type { BackgroundPlayer } from './types';

export const backgroundPlayer: BackgroundPlayer = {
  ...createElementPlayer(new Audio(), showInMediaSession),
  // An audio element loads in several steps on the page's thread, and each would wait for a redraw.
  headStartMs: 100,
  registerService: listenToMediaKeys,
};
