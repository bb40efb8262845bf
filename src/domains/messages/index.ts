export { MessagesAppStackScreens, MessengerHomeTabsScreen, SessionsHomeTabsScreen } from './routes';
export {
  addImportedAsset,
  ImportAssetLibraryItemType,
  importAssetStore,
  setImportedAssets,
  type ImportedAsset,
} from './importAssetStore';
