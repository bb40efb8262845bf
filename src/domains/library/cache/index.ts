export {
  getAssetIdsFromAssetIdentification,
  removeItemsFromCache,
  updateLibraryItemAmountCacheUpdate,
} from './cacheUpdates';
