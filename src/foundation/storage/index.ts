import { keyValueStorage } from '#/platform/keyValueStorage';
import { LocalStorageImp } from './LocalStorageImp';

export { AppStorageKeyNames, DevModeStorageKeyNames, UserStorageKeyNames } from './keys';
export { LocalStorageImp };

export const LocalStorage = new LocalStorageImp(keyValueStorage);
