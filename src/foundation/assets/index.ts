export { Asset, type AssetGroup, assetGroupFromAsset, AssetResolveResult } from './Asset';
export { AssetManager, type DumpStorage } from './AssetManager';
export { AssetManagerError, AssetManagerErrorCode } from './AssetManagerError';
export { forgetAssetGroup } from './forgetAssetGroup';
export { ASSET_MANAGER_FOLDER_NAME, getOrCreateAssetManager } from './getOrCreateAssetManager';
