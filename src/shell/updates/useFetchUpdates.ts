/*
 * Checks for an update and fetches it when the updater mounts, while a timer limits how long the
 * application is held back. Results go into the silent update store; the restart itself is left to
 * useSilentUpdateReload, which watches that store.
 */
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { silentUpdateStore } from './silentUpdateStore';
import { Updates } from './Updates';
import { useSilentUpdateLocalStorage } from './useSilentUpdateLocalStorage';

type Storage = ReturnType<typeof useSilentUpdateLocalStorage>;

/**
 * Counted from the mount, so reading the storage, checking and fetching all share these ten
 * seconds.
 */
const UpdateWindowMs = 10_000;

/** True when newer code than the running one now lies on the device. */
async function fetchUpdate(storage: Storage) {
  try {
    const { isAvailable } = await Updates.check();
    log.info('[Silent Update] 1. Checked for an update', EventIds.SilentUpdateInfo, { isAvailable });
    // Nothing here waits for the write, because the next launch is what reads it.
    void storage.setShouldSkipLogo(isAvailable);
    if (!isAvailable) return false;

    const { isNew } = await Updates.fetch();
    log.info('[Silent Update] 2. Fetched the update', EventIds.SilentUpdateInfo, { isNew });
    // Restarting into the same code would find the same update again, for ever.
    return isNew;
  } catch (error) {
    log.warn('[Silent Update] Failed to check/fetch updates', EventIds.SilentUpdateFailed, error);
    return false;
  }
}

async function launch(storage: Storage) {
  silentUpdateStore.setShouldSkipLogo(await storage.getShouldSkipLogo());
  // When new code is found the gate stays closed, until the restart, its failure or the end of the
  // window.
  if (await fetchUpdate(storage)) silentUpdateStore.setIsNewUpdateAvailable(true);
  else silentUpdateStore.setIsSilentUpdateInProgress(false);
  // This comes last because the restart waits for it.
  silentUpdateStore.setIsFetchingUpdates(false);
}

export function useFetchUpdates() {
  const storage = useSilentUpdateLocalStorage();
  useEffect(() => {
    const timer = setTimeout(() => silentUpdateStore.setIsTimeExpired(true), UpdateWindowMs);
    void launch(storage);
    return () => clearTimeout(timer);
  }, [storage]);
}
