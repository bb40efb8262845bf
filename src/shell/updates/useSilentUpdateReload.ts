/*
 * Restarts the application once the store says that new code is fetched and the window is still
 * open. If the restart fails, the gate opens and the launch goes on with the running code.
 */
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { silentUpdateStore, useSilentUpdateStoreValues } from './silentUpdateStore';
import { Updates } from './Updates';

async function restart() {
  try {
    log.info('[Silent Update] 3. Should reload', EventIds.SilentUpdateInfo);
    await Updates.reload();
  } catch (error) {
    silentUpdateStore.setIsSilentUpdateInProgress(false);
    log.error('[Silent Update] Failed to restart app', EventIds.SilentUpdateFailed, error);
  }
}

export function useSilentUpdateReload(logoInProgress: boolean) {
  const { isNewUpdateAvailable, isFetchingUpdates, isTimeExpired } = useSilentUpdateStoreValues();
  // After the window the user is already at work: the update waits for the next launch.
  const shouldReload = isNewUpdateAvailable && !isFetchingUpdates && !isTimeExpired && !logoInProgress;
  // Depending on the one boolean means a restart is tried once each time it turns true, not on
  // each store change.
  useEffect(() => {
    if (shouldReload) void restart();
  }, [shouldReload]);
}
