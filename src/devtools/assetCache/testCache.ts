import { AssetManager, type DumpStorage } from '#/foundation/assets';
import { MobileFileManager } from '#/foundation/files';
import { DevModeStorageKeyNames, LocalStorage } from '#/foundation/storage';

const ASSET_MANAGER_FOLDER_NAME = 'testscreen_assetmanager';
export const DefaultCacheSize = 5_242_880;

/** The cache doesn't wait for the folders that it evicts, but a check of the disk must. */
class WatchedFileManager extends MobileFileManager {
  deletions: Promise<unknown> = Promise.resolve();

  override delete(paths: string[]) {
    const deletion = super.delete(paths);
    this.deletions = Promise.allSettled([this.deletions, deletion]);
    return deletion;
  }
}

export const fileManagerInstance = new WatchedFileManager(ASSET_MANAGER_FOLDER_NAME);

// Under the key that the manager asks for, it would replace the index of the application's own cache.
const { TestAssetManagerCacheDump: IndexKey } = DevModeStorageKeyNames;
const ownIndex: DumpStorage = {
  getItem: () => LocalStorage.getItem(IndexKey),
  setItem: (_, dump) => LocalStorage.setItem(IndexKey, dump),
  removeItem: () => LocalStorage.removeItem(IndexKey),
};

const createAssetManager = (size: number) => new AssetManager(fileManagerInstance, ownIndex, size);

let current: Promise<AssetManager> | undefined;

export const getCurrentManager = () => (current ??= Promise.resolve(createAssetManager(DefaultCacheSize)));

/** Removes folder and index together. Calls take turns, so that closing can't empty a screen opened right after. */
export function startAfresh(size: number) {
  const former = getCurrentManager();
  const next = former.then((manager) => manager.purge()).then(() => createAssetManager(size));
  current = next.catch(() => former);
  return next;
}
