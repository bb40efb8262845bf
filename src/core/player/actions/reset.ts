import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { dispatch } from '../store/playerStore';
import { hasSetupPlayer } from './setupAudioPlayer';

/** Stops the music, also on a cast receiver, and forgets the queue. The list on screen stays playable. */
export async function playerReset() {
  dispatch({ type: 'reset' });
  if (!hasSetupPlayer()) return;
  try {
    log.debug('Player - Stop and reset');
    await backgroundPlayer.reset();
    log.debug('Player - Reset done');
  } catch (error) {
    log.warn('Player - Failed to reset', EventIds.PlayerFailedReset, error);
  }
}
