import { keyValueStorage, tabStorage } from '#/platform/keyValueStorage';
import { AppStorageKeyNames, DevModeStorageKeyNames } from './keys';
import { LocalStorageImp } from './LocalStorageImp';

export { AppStorageKeyNames, DevModeStorageKeyNames, UserStorageKeyNames } from './keys';
export { LocalStorageImp };

/** They list files, of which each tab of a browser has its own. */
const KeysOfTab: string[] = [
  AppStorageKeyNames.AssetManagerCacheDump,
  DevModeStorageKeyNames.TestAssetManagerCacheDump,
];

const storageOf = (key: string) => (KeysOfTab.includes(key) ? tabStorage : keyValueStorage);

export const LocalStorage = new LocalStorageImp({
  getItem: (key) => storageOf(key).getItem(key),
  setItem: (key, value) => storageOf(key).setItem(key, value),
  removeItem: (key) => storageOf(key).removeItem(key),
});
