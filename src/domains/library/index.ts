export { librarySortAndFiltersStore } from './filters/librarySortAndFiltersStore';
export { libraryQueriesToRefetch } from './cache/queries';
export type {
  LibraryAppStackContainedModalParamList,
  LibraryAppStackParamList,
  LibraryHomeTabsParamList,
} from './params';
export { PendingLibraryItemsStoreContextProvider } from './pending';
export {
  getLibraryAppStackScreens,
  LibraryAppStackContainedModalScreens,
  LibraryHomeTabsScreen,
  LibrarySheets,
} from './routes';
