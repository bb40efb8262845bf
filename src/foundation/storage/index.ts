import { keyValueStorage, tabStorage } from '#/platform/keyValueStorage';
import {
  AppStorageKeyNames,
  DevModeStorageKeyNames,
  LibrarySortAndFiltersKey,
  UserStorageKeyNames,
} from './keys';
import { LocalStorageImp } from './LocalStorageImp';

export {
  AppStorageKeyNames,
  DevModeStorageKeyNames,
  LibrarySortAndFiltersKey,
  UserStorageKeyNames,
} from './keys';
export { LocalStorageImp };

/** Each tab of a browser has a member and files of its own. These belong to the one, or list the others. */
const KeysOfTab: string[] = [
  ...Object.values(UserStorageKeyNames),
  LibrarySortAndFiltersKey,
  AppStorageKeyNames.AssetManagerCacheDump,
  DevModeStorageKeyNames.TestAssetManagerCacheDump,
];

const storageOf = (key: string) => (KeysOfTab.includes(key) ? tabStorage : keyValueStorage);

export const LocalStorage = new LocalStorageImp({
  getItem: (key) => storageOf(key).getItem(key),
  setItem: (key, value) => storageOf(key).setItem(key, value),
  removeItem: (key) => storageOf(key).removeItem(key),
});
