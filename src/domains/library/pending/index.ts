export * from './emptyStateV2ABPlayerStore';
export {
  LibraryPendingItemsQuery,
  LibraryPendingItemStateFragmentDefinition,
} from '../cache/pendingItems.generated';
export { refetchPendingItems } from '../cache/pendingItemsFeed';
export { PendingItemsProcessingTray } from './PendingItemsProcessingTray';
export * from './PendingLibraryItemsStoreContext';
