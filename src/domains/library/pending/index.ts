export * from './emptyStateV2ABPlayerStore';
export type { PendingItem } from './mapRequiredPendingItemsData';
export {
  LibraryPendingItemsQuery,
  LibraryPendingItemStateFragmentDefinition,
} from './pendingItems.generated';
export { dismissPendingItemsBottomSheet } from './pendingItemsBottomSheetStore';
export { refetchPendingItems } from './pendingItemsFeed';
export { PendingItemsProcessingTray } from './PendingItemsProcessingTray';
export * from './PendingLibraryItemsStoreContext';
export { PendingItemsBottomSheet } from './sheet/PendingItemsBottomSheet';
