export { LibraryHomeTabsScreen } from './routes';
