export { AnimatedFloatingButton, type AnimatedFloatingButtonProps } from './addButton/AnimatedFloatingButton';
export { useAnimatedFloatingButtonHandler } from './addButton/useAnimatedFloatingButtonHandler';
export { CreateFolderBottomSheet } from './folder/CreateFolderBottomSheet';
export { openCreateFolderBottomSheet } from './folder/createFolderBottomSheetStore';
