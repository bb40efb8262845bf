export { animateViewsOnNextLayout } from './animateViewsOnNextLayout';
export {
  getAssetIdsFromAssetIdentification,
  removeItemsFromCache,
  updateLibraryItemAmountCacheUpdate,
} from './cacheUpdates';
