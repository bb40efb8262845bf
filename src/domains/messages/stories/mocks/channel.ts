/*
 * Builds a mock chat channel that components can call without a service behind it. Actions resolve
 * to nothing, listeners return a subscription that can be ended, and the message and reaction
 * calls answer with a mock message. A caller overrides single fields, as ChannelScene does with
 * the state.
 */
import { emptyAsyncFunction, emptyNullFunction, mockBuilder } from '#/devtools/storyKit';
import type { Channel } from '../../client/types';
import { aChatChannelData, aChatChannelState, aChatChannelStateWithMembers } from './channelState';
import { aChatMessage } from './messages';
import { aSubscription, each, notImplemented, type Open } from './parts';
import { aChatMember } from './users';

/**
 * Code that subscribes on mount calls unsubscribe on leaving, so even a listener that never fires
 * has to return one.
 */
const listen = () => aSubscription({ unsubscribe: emptyNullFunction });

/**
 * Reactions are the one feature switched on; a story that needs replies, uploads or typing events
 * has to pass its own getConfig.
 */
const getConfig = () => ({
  ...each(['name', 'automod', 'created_at', 'updated_at', 'automod_behavior'], ''),
  ...each(['blocklist_behavior', 'message_retention'], ''),
  ...each(['polls', 'connect_events', 'custom_events', 'mutes', 'mark_messages_pending', 'quotes'], false),
  ...each(['read_events', 'replies', 'search', 'reminders', 'uploads', 'typing_events'], false),
  ...each(['url_enrichment', 'push_notifications'], false),
  commands: [],
  automod_thresholds: {},
  reactions: true,
  max_message_length: 20,
});

/**
 * Spread last into the channel, so a name given here as well as there would take this value.
 */
const stubs = {
  ...each(['watch', 'watchThread', 'query', 'loadOlderMessages', 'search', 'markRead'], emptyAsyncFunction),
  ...each(['submitMessage', 'sendAction', 'update', 'addMembers', 'removeMembers'], emptyAsyncFunction),
  ...each(['mute', 'unmute', 'hide', 'show'], emptyAsyncFunction),
  ...each(['stopWatching', 'stopTyping', 'keystroke', 'lastMessage', 'removeMessage'], emptyNullFunction),
  ...each(['subscribe', 'startReading', 'startReadingComments'], listen),
  // Their callers may read the answer.
  ...each(['sendMessage', 'updateMessage', 'sendReaction', 'deleteReaction'], async () => ({
    message: aChatMessage(),
  })),
};

export const aChatChannel = mockBuilder<Open<Channel & { state: ReturnType<typeof aChatChannelState> }>>({
  type: 'channel-type',
  id: 'channel-id',
  cid: 'channel-cid',
  data: aChatChannelData(),
  state: aChatChannelStateWithMembers([aChatMember()]),
  initialized: true,
  lastTypingEvent: null,
  isTyping: false,
  disconnected: false,
  getMessagesById: async () => [],
  // Answers with two members whatever is asked, so code that counts or walks through them has
  // something to work on.
  queryMembers: async () => [{ user_id: '' }, { user_id: '' }],
  _sendMessage: async () => ({}),
  _sendReaction: async () => ({}),
  lastKeyStroke: 'date-mock',
  messageComposer: 'messageComposer-mock',
  push_preferences: 'push_preferences-mock',
  _deleteReaction: notImplemented('_deleteReaction'),
  getReactions: async () => ({}),
  getConfig,
  // A channel with nothing unread, unless a story overrides it.
  countUnread: () => 0,
  on: listen,
  off: listen,
  _data: aChatChannelData(),
  _client: {},
  getClient: () => ({ on: listen, off: listen }),
  // The dates are made on each call, so two answers are not the same object and their times may
  // differ.
  muteStatus: () => ({ muted: false, expiresAt: new Date(), createdAt: new Date() }),
  lastRead: emptyNullFunction,
  listeners: {},
  offlineMode: false,
  ...stubs,
});
