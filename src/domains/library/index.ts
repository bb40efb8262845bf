export {
  getLibraryAppStackScreens,
  LibraryAppStackContainedModalScreens,
  LibraryHomeTabsScreen,
} from './routes';
export {
  LibraryItemInfo,
  LibraryListItemMenuHeader,
  MoreActionsIcon,
  RenameItemBottomSheet,
  useLibraryItemNativeShare,
  useLibraryMenu,
} from './actions';
export { CreateFolderBottomSheet } from './create';
export { animateViewsOnNextLayout, removeItemsFromCache } from './cache';
export { PendingItemsBottomSheet, PendingLibraryItemsStoreContextProvider } from './pending';
export {
  fetchListUploadParts,
  isFileTooLargeForUpload,
  pickFileForUpload,
  prepareUploadPart,
  UploadFileState,
} from './upload';
export { librarySortAndFiltersStore } from './filters/librarySortAndFiltersStore';
export { libraryQueriesToRefetch } from './list/queries';
export type {
  LibraryAppStackContainedModalParamList,
  LibraryAppStackParamList,
  LibraryHomeTabsParamList,
} from './params';
export { mapLibraryItemsToPlayerItem } from '#/core/player';
export { LibraryFiltersBottomSheet } from './filters/LibraryFiltersBottomSheet';
export { useScrollHandlerFloatingButton } from './list/useScrollHandlerFloatingButton';
export {
  closePreviousOpenableListItem,
  IconPressContainer,
  ListItemContainer,
  ListItemTitle,
  miniLibraryStore,
  OpenableListItemProvider,
  setSendMessageIsInProgress,
  SwipeableItemProvider,
  SwipeableListItem,
  useIsSendMessageInProgressFromStore,
  useSkeletonAnimatedStyles,
} from './rows';
export * as libraryIcons from './icons';
export * as libraryItemIcons from './icons/itemIcons';
