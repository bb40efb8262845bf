import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { dispatch, playerStore } from '../store/playerStore';
import { playerReset } from './reset';
import { hasSetupPlayer } from './setupAudioPlayer';

export async function updatePlayerAfterDelete(assets: readonly { assetId: string }[]) {
  const ids = assets.map(({ assetId }) => assetId);
  if (!ids.length) return;
  const { currentItem, tracksQueue } = playerStore.getState();
  dispatch({ type: 'remove', ids });
  if (currentItem && ids.includes(currentItem.id)) {
    log.debug('Resetting player after deleting current item');
    return playerReset();
  }
  if (!tracksQueue.length) return;
  if (hasSetupPlayer()) await backgroundPlayer.remove(ids);
  else log.warn('The native player was reached before its set-up', EventIds.InputPropsError);
}

/** The native queue keeps the old name: changing the active track there would interrupt it. */
export const renamePlayerItem = (id: string, name: string) => dispatch({ type: 'rename', id, name });
