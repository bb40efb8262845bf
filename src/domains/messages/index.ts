export { useChatClient } from './connection/ChatClientContext';
export { ChatClientProvider } from './connection/ChatClientProvider';
export { useHomeTabMessengerBadge } from './home/useHomeTabMessengerBadge';
export type { MessagesAppStackParamList, MessagesAppStackSlideFromBottomModalParamList } from './params';
export {
  MessagesAppStackScreens,
  MessagesAppStackSlideFromBottomModalScreens,
  MessagesSheets,
  MessengerHomeTabsScreen,
  SessionsHomeTabsScreen,
} from './routes';
