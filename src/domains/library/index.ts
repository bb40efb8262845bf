export { LibraryHomeTabsScreen } from './routes';
export { LibraryItemInfo } from './screens/LibraryItemInfo';
