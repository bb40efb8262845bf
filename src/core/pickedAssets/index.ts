export {
  addImportedAsset,
  dropPicks,
  ImportAssetLibraryItemType,
  importAssetStore,
  pickForNextScreen,
  readImportedAssets,
  resetImportAssets,
  setImportedAssets,
  takePicks,
  useImportAssetStore,
  useImportedAssetsFromStore,
  type ImportedAsset,
} from './importAssetStore';
export {
  miniLibraryStore,
  setSendMessageIsInProgress,
  useIsSendMessageInProgressFromStore,
} from './miniLibraryStore';
