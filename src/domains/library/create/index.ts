export { useAnimatedFloatingButtonHandler } from './addButton/useAnimatedFloatingButtonHandler';
export { openCreateFolderBottomSheet } from './folder/createFolderBottomSheetStore';
