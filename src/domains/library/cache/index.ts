export {
  getAssetIdsFromAssetIdentification,
  removeItemsFromCache,
  withoutItems,
  updateLibraryItemAmountCacheUpdate,
} from './cacheUpdates';
