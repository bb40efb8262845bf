import { createContext, use } from 'react';
import type { ChatClient } from '../client/types';

export type ChatConnection = {
  /** Absent until the user is connected. */
  chatClient: ChatClient | undefined;
  connectUser(): Promise<void>;
  disconnectUser(): Promise<void>;
};

export const ChatClientContext = createContext<ChatConnection | undefined>(undefined);

export function useChatClient() {
  const connection = use(ChatClientContext);
  if (!connection) throw new Error('useChatClient must be used within an ChatClientProvider');
  return connection;
}
