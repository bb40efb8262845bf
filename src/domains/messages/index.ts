export { MessagesAppStackScreens, MessengerHomeTabsScreen, SessionsHomeTabsScreen } from './routes';
