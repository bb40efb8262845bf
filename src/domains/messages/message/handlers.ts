import type { ChatMessage } from '../client/types';

/** What a list lets its messages do. It stays the same object, so that no message is redrawn on its account. */
export type MessageHandlers = {
  currentUserId: string | undefined;
  openMenu(message: ChatMessage): void;
  openReactions(message: ChatMessage): void;
  /** Absent for a member who may only read. */
  toggleReaction?(message: ChatMessage, type: string): void;
  sendAction(message: ChatMessage, name: string, value: string): void;
  /** Both are absent inside a thread. */
  openThread?(message: ChatMessage): void;
  onPressMention?(userId: string): void;
};
