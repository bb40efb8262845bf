/*
 * Lets a component read a selected part of the chat client's state, with an empty state standing
 * in while no client exists.
 */
import { useSyncExternalStore } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { ChatState } from '../client/types';
import { useChatClient } from './ChatClientContext';

const NotConnected: ChatState = { unreadChannels: 0, channels: {} };
/**
 * Kept outside the hook, because React resubscribes whenever the subscribe function changes.
 */
const never = () => () => {};

/** Redraws only when what was selected has changed, compared field by field. */
export function useChatState<Selected>(selector: (state: ChatState) => Selected) {
  const { chatClient } = useChatClient();
  const select = useShallow(selector);
  return useSyncExternalStore(chatClient?.subscribe ?? never, () =>
    select(chatClient?.state ?? NotConnected),
  );
}
