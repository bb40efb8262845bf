/*
 * Keeps the skip-logo flag in local storage, as a string that reads back as a boolean.
 */
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';

const Key = AppStorageKeyNames.AppUpdaterShouldSkipLogo;

const skipLogoFlag = {
  getShouldSkipLogo: async () => Boolean(await LocalStorage.getItem(Key)),
  setShouldSkipLogo: (shouldSkip: boolean) => LocalStorage.setItem(Key, shouldSkip ? 'true' : ''),
};

/**
 * The same object on each render, so effects depending on it don't rerun.
 */
export const useSilentUpdateLocalStorage = () => skipLogoFlag;
