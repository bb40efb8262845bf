/*
 * Builds the channel states that stories and tests draw from. The defaults describe a channel that
 * is loaded, up to date and empty, laid over EmptyChannelState, and a caller overrides the parts
 * it needs. Reads work on plain data, while the operations that would alter or search the state
 * throw. Those grouped through each share one function and one general error text; the two with an
 * underscore name themselves in theirs.
 */
import { emptyFunction, mockBuilder } from '#/devtools/storyKit';
import { EmptyChannelState, EmptyTimeline } from '../../client/emptyState';
import type { ChannelData, ChannelMember, ChannelState, ChatMessage } from '../../client/types';
import { each, notImplemented, type Open } from './parts';

export const aChatChannelData = mockBuilder<Open<ChannelData>>({
  name: 'Channel name',
  members: ['user-id'],
  projectId: 'project-if-from-aChatChannelData',
});

/** A state is a snapshot: a component that tries to change one should hear of it. */
const operations = {
  ...each(['addMessage', 'removeMessage', 'findMessage', 'formatMessage'], notImplemented()),
  ...each(['addPinnedMessage', 'removePinnedMessage', 'addReaction', 'removeReaction'], notImplemented()),
  ...each(['addQuotedMessageReference', 'removeQuotedMessageReference'], notImplemented()),
  ...each(['markUpToDate', 'clean', 'clearMessages', 'initMessages'], notImplemented()),
  _addReactionToState: notImplemented('_addReactionToState'),
  _removeReactionFromState: notImplemented('_removeReactionFromState'),
};

type MockedState = Open<ChannelState & typeof operations & { messages: readonly ChatMessage[] }>;

/**
 * Order matters here: these values replace the ones spread from EmptyChannelState, and the
 * throwing operations come last, so they win over a key of the same name above them.
 */
export const aChatChannelState = mockBuilder<MockedState>({
  ...EmptyChannelState,
  isKnown: true,
  data: aChatChannelData(),
  timeline: { ...EmptyTimeline, isLoaded: true, from: 0 },

  members: {},
  switchToMessageSet: '',
  messageSets: [],
  isUpToDate: true,
  messages: [],
  latestMessages: [],
  unreadCount: 0,
  membership: {},
  _channel: undefined,
  messagePagination: { hasPrev: false, hasNext: false },
  _updateMessage: emptyFunction,
  watcher_count: 0,
  typing: [],
  read: {},
  pinnedMessages: [],
  pending_messages: [],
  threads: {},
  mutedUsers: [],
  watchers: {},
  last_message_at: null,
  ...operations,
});

/**
 * Members are keyed by user_id, so of two with the same id the later stays. The messages go both
 * into the state and into its timeline, which is spread from the default so that isLoaded and from
 * keep their values.
 */
export const aChatChannelStateWithMembers = (
  members: readonly ChannelMember[],
  messages: readonly ChatMessage[] = [],
) =>
  aChatChannelState({
    members: Object.fromEntries(members.map((member) => [member.user_id, member])),
    messages,
    timeline: { ...aChatChannelState().timeline, messages },
  });
