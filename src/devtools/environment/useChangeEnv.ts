/*
 * Stores the chosen environment and reloads the application, with a flag for callers to show
 * progress.
 */
import { useState } from 'react';
import { Updates, type Environment } from '#/foundation/config';
import { DevModeStorageKeyNames, LocalStorage } from '#/foundation/storage';
import { secureStorage } from '#/platform/secureStorage';

async function restartIn(environment: Environment) {
  // These steps run strictly in turn; the reload comes last because it could cut off a pending
  // write.
  await LocalStorage.resetAppStorageValues();
  await secureStorage.setItem(DevModeStorageKeyNames.Environment, environment);
  await Updates.reload();
}

export function useChangeEnv() {
  const [isInProgress, setIsInProgress] = useState(false);

  /** A success ends with the application, so only a failure frees the button. */
  function changeEnv(environment: Environment) {
    setIsInProgress(true);
    // The rejection ends here, so callers get a resolved promise even after a failure.
    return restartIn(environment).catch(() => setIsInProgress(false));
  }
  return { changeEnv, isInProgress };
}
