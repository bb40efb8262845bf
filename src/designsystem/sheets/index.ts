export { BottomSheetModalProvider, BottomSheetScrollView } from '@gorhom/bottom-sheet';
export { BottomSheetKeys, type BottomSheetKey } from './BottomSheetKeys';
export { bottomSheetStore, dismissBottomSheet, setDismissBottomSheet } from './bottomSheetStore';
export { createSheetStore } from './createSheetStore';
export { BottomSheetContextWrapper } from './host/BottomSheetContextWrapper';
