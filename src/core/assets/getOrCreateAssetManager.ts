import { MobileFileManager } from '#/core/files';
import { LocalStorage } from '#/core/storage';
import { AssetManager } from './AssetManager';

export const ASSET_MANAGER_FOLDER_NAME = 'assetmanager';

let instance: AssetManager | undefined;

export const getOrCreateAssetManager = () =>
  (instance ??= new AssetManager(new MobileFileManager(ASSET_MANAGER_FOLDER_NAME), LocalStorage));
