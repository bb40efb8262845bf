import { BottomSheetKeys, createSheetStore, dismissBottomSheet } from '#/designsystem';

export const [pendingItemsBottomSheetStore, usePendingItemsBottomActionSheetStoreValues] = createSheetStore(
  'pendingItemsBottomSheetStore',
  BottomSheetKeys.PENDING_ITEMS,
);

export const openPendingItemsBottomSheet = pendingItemsBottomSheetStore.open;
export const closePendingItemsBottomSheet = pendingItemsBottomSheetStore.close;
export const dismissPendingItemsBottomSheet = () => dismissBottomSheet(BottomSheetKeys.PENDING_ITEMS);
