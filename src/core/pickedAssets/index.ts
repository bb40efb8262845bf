export {
  addImportedAsset,
  ImportAssetLibraryItemType,
  importAssetStore,
  readImportedAssets,
  resetImportAssets,
  setImportedAssets,
  useImportAssetStore,
  useImportedAssetsFromStore,
  type ImportedAsset,
} from './importAssetStore';
export {
  miniLibraryStore,
  setSendMessageIsInProgress,
  useIsSendMessageInProgressFromStore,
  useMiniLibraryStore,
} from './miniLibraryStore';
