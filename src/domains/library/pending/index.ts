export * from './emptyStateV2ABPlayerStore';
export {
  LibraryPendingItemsQuery,
  LibraryPendingItemStateFragmentDefinition,
} from './pendingItems.generated';
export { refetchPendingItems } from './pendingItemsFeed';
export { PendingItemsProcessingTray } from './PendingItemsProcessingTray';
export * from './PendingLibraryItemsStoreContext';
