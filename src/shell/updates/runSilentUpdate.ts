import { EventIds, log } from '#/core/logging';
import { AppStorageKeyNames, LocalStorage } from '#/core/storage';
import type { UpdateService } from '#/platform/updates/types';
import { silentUpdateStore } from './silentUpdateStore';

const UpdateWindowMs = 10_000;
const SkipLogoKey = AppStorageKeyNames.AppUpdaterShouldSkipLogo;

const openGate = () => silentUpdateStore.set('openGate', { isSilentUpdateInProgress: false });

/** True when newer code than the running one now lies on the device. */
async function fetchUpdate(updates: UpdateService) {
  try {
    const { isAvailable } = await updates.check();
    log.info('[Silent Update] 1. Checked for an update', EventIds.SilentUpdateInfo, { isAvailable });
    await LocalStorage.setItem(SkipLogoKey, isAvailable ? 'true' : '');
    if (!isAvailable) return false;

    const { isNew } = await updates.fetch();
    log.info('[Silent Update] 2. Fetched the update', EventIds.SilentUpdateInfo, { isNew });
    // Restarting into the same code would find the same update again, for ever.
    return isNew;
  } catch (error) {
    log.warn('[Silent Update] Failed to check/fetch updates', EventIds.SilentUpdateFailed, error);
    return false;
  }
}

async function restart(updates: UpdateService) {
  try {
    log.info('[Silent Update] 3. Should reload', EventIds.SilentUpdateInfo);
    await updates.reload();
  } catch (error) {
    openGate();
    log.error('[Silent Update] Failed to restart app', EventIds.SilentUpdateFailed, error);
  }
}

async function launch(updates: UpdateService) {
  silentUpdateStore.set('setShouldSkipLogo', {
    shouldSkipLogo: Boolean(await LocalStorage.getItem(SkipLogoKey)),
  });
  const hasNewCode = await fetchUpdate(updates);
  // After the window the user is already at work: the update waits for the next launch.
  if (hasNewCode && !silentUpdateStore.getState().isTimeExpired) await restart(updates);
  else openGate();
}

/** Restarts into a new update if it arrives in time, else lets the launch go on. Gives the timer's cancel. */
export function runSilentUpdate(updates: UpdateService) {
  const timer = setTimeout(
    () => silentUpdateStore.set('setIsTimeExpired', { isTimeExpired: true, isSilentUpdateInProgress: false }),
    UpdateWindowMs,
  );
  void launch(updates);
  return () => clearTimeout(timer);
}
