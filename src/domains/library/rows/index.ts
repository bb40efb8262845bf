export { getLibraryItemIcon } from './getLibraryItemIcon';
export { IconPressContainer } from './IconPressContainer';
export { ListItemContainer } from './ListItemContainer';
export { ListItemTitle } from './ListItemTitle';
export { closePreviousOpenableListItem } from './openable/openableListItemStore';
export { LibraryItemSubtitle } from './subtitle/LibraryItemSubtitle';
export { useSkeletonAnimatedStyles } from './subtitle/useSkeletonAnimatedStyles';
export { LibraryItemView } from './LibraryItemView';
export { OpenableListItemProvider } from './openable/OpenableListItemProvider';
export {
  miniLibraryStore,
  setSendMessageIsInProgress,
  useIsSendMessageInProgressFromStore,
} from './press/miniLibraryStore';
export { useLibraryItemOnPress } from './press/useLibraryItemOnPress';
export { SwipeableItemProvider } from './swipeable/SwipeableItemProvider';
export { SwipeableListItem } from './swipeable/SwipeableListItem';
