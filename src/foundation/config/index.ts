/*
 * Builds the configuration once, when the module loads, so a newly stored environment counts only
 * after the next load.
 */
import { DevModeStorageKeyNames } from '#/foundation/storage/keys';
import { buildInfo } from '#/platform/buildInfo';
import { secureStorage } from '#/platform/secureStorage';
import { createConfig, formatVersion } from './createConfig';

export { Updates } from '#/platform/updates';
export { Environment } from './createConfig';
export * from './platformUtils';

/**
 * A failed read counts as nothing stored: development in a development build, production
 * otherwise.
 */
function readStoredEnvironment() {
  try {
    return secureStorage.getItemSync(DevModeStorageKeyNames.Environment);
  } catch {
    // The logger needs the configuration, so there is nobody to tell yet.
    return null;
  }
}

export const Config = createConfig(buildInfo, readStoredEnvironment());

export const getAppVersion = () => formatVersion(Config);
