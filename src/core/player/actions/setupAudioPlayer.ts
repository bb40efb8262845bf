import { EventIds, log } from '#/foundation/logging';
import { createStore } from '#/foundation/store';
import { backgroundPlayer } from '#/platform/backgroundPlayer';

/** `hasSetupPlayer` means that the set-up has been tried, not that it succeeded. */
export const [setupPlayerStore] = createStore(
  'setupPlayerStore',
  { hasSetupPlayer: false },
  { outlivesUser: true },
);

export const hasSetupPlayer = () => setupPlayerStore.getState().hasSetupPlayer;

let attempt: Promise<void> | undefined;

export const setupAudioPlayer = () =>
  (attempt ??= backgroundPlayer
    .setup()
    .catch((error) => log.warn('Failed to initialize player', EventIds.PlayerFailedToInit, error))
    .then(() => setupPlayerStore.set('setHasSetupPlayer', { hasSetupPlayer: true })));
