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
