/*
 * Stands in for the chat client in stories without any network. Queries resolve at once to empty
 * results, actions do nothing, and whatever subscribes gets a subscription it can end. A channel
 * asked for by type and id is built on the spot instead of being looked up in activeChannels.
 */
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import type { Channel, ChatClient } from '../../client/types';
import { aChatChannel } from './channel';
import { aSubscription, type Open } from './parts';
import { aChatUser } from './users';

const subscriptions = { registerSubscriptions: emptyFunction, unregisterSubscriptions: emptyFunction };
/**
 * One user serves user, userId and state.user, so the three agree by default; override them
 * together.
 */
const user = aChatUser();

export const aChatClient = mockBuilder<Open<ChatClient & { activeChannels: Record<string, Channel> }>>({
  user,
  activeChannels: {},
  listeners: {},
  mutedChannels: [],
  threads: subscriptions,
  polls: subscriptions,
  flagMessage: async () => ({ review_queue_item_id: '', duration: '3000', flag: {} }),
  on: () => aSubscription(),
  off: emptyFunction,
  queryChannels: async () => [],
  readChannels: async () => [],
  getUserAgent: () => '',
  setUserAgent: emptyFunction,
  getAppSettings: async () => ({ duration: '', app: {} }),

  userId: user.id,
  clientID: undefined,
  state: { user, unreadChannels: 0, channels: {} },
  subscribe: () => aSubscription(),
  connectUser: emptyAsyncFunction,
  disconnectUser: emptyAsyncFunction,
  wake: emptyFunction,
  // The cid is joined from both parts: type 'team' and id 'a' give 'team:a'.
  channel: (type, id) => aChatChannel({ type, id, cid: `${type}:${id}` }),
  search: async () => [],
  deleteMessage: emptyAsyncFunction,
  keepTrying: emptyAsyncFunction,
});
