import { createEmitter } from '#/foundation/events/createEmitter';
import { channelReducer, type ChannelAction } from './channelReducer';
import { EmptyChannelState } from './emptyState';
import type { ChatState } from './types';

export type ChatStore = ReturnType<typeof createChatStore>;

const Empty: ChatState = { unreadChannels: 0, channels: {} };

export function createChatStore() {
  let state = Empty;
  const changes = createEmitter();
  const channel = (cid: string) => state.channels[cid] ?? EmptyChannelState;

  function publish(next: ChatState) {
    state = next;
    changes.emit();
  }

  return {
    get: () => state,
    channel,
    subscribe: changes.listen,
    set: (change: Partial<Omit<ChatState, 'channels'>>) => publish({ ...state, ...change }),
    dispatch(cid: string, ...actions: ChannelAction[]) {
      const next = actions.reduce(channelReducer, channel(cid));
      if (next !== channel(cid)) publish({ ...state, channels: { ...state.channels, [cid]: next } });
    },
    clear: () => publish(Empty),
  };
}
