import { reloadAppAsync } from 'expo';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, manifest, reloadAsync } from 'expo-updates';
import type { UpdateService } from './types';

const running = manifest as { metadata?: { updateGroup?: string } } | null;

export const Updates: UpdateService = {
  updateGroupId: running?.metadata?.updateGroup,
  // A build without a certificate takes no updates, and the library would answer with an error.
  check: async () => (isEnabled ? checkForUpdateAsync() : { isAvailable: false }),
  fetch: fetchUpdateAsync,
  // The update library refuses to restart code that it didn't launch.
  reload: () => (isEnabled && !__DEV__ ? reloadAsync() : reloadAppAsync()),
};
