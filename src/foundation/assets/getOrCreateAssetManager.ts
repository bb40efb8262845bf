/*
 * Creates the asset manager on the first call and returns that same one afterwards, so all callers
 * share its queues.
 */
import { MobileFileManager } from '#/foundation/files';
import { LocalStorage } from '#/foundation/storage';
import { AssetManager } from './AssetManager';

export const ASSET_MANAGER_FOLDER_NAME = 'assetmanager';

let instance: AssetManager | undefined;

export const getOrCreateAssetManager = () =>
  (instance ??= new AssetManager(new MobileFileManager(ASSET_MANAGER_FOLDER_NAME), LocalStorage));
