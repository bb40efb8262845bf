export { AppStorageKeyNames, DevModeStorageKeyNames, UserStorageKeyNames } from './keys';
