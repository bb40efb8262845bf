import { createElementPlayer } from './createElementPlayer';
import { listenToMediaKeys, showInMediaSession } from './mediaSession.web';
import type { BackgroundPlayer } from './types';

export const backgroundPlayer: BackgroundPlayer = {
  ...createElementPlayer(new Audio(), showInMediaSession),
  registerService: listenToMediaKeys,
};
