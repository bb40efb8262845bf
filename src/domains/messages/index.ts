export { useChatClient } from './connection/ChatClientContext';
export { ChatClientProvider } from './connection/ChatClientProvider';
export type { MessagesAppStackParamList, MessagesAppStackSlideFromBottomModalParamList } from './params';
export {
  MessagesAppStackScreens,
  MessagesAppStackSlideFromBottomModalScreens,
  MessagesSheets,
  MessengerHomeTabsScreen,
  SessionsHomeTabsScreen,
} from './routes';
