import { EmptyChannelState, timelineOf } from './emptyState';
import { amendMessage, findMessage, hearOf, isUnsent, putMessage, putPage, removeMessage } from './timeline';
import type {
  ChannelRecord,
  ChannelState,
  ChatMessage,
  MessageChanges,
  MessagePage,
  PageRange,
  Timeline,
  Typist,
} from './types';

export type ChannelAction =
  | { type: 'recordReceived'; record: ChannelRecord }
  | { type: 'pageReceived'; page: MessagePage; range: PageRange; parentId?: string }
  | { type: 'eventsMissed' }
  | { type: 'changesReceived'; changes: MessageChanges; range: PageRange; parentId?: string }
  /** The service has told of everything up to this revision. */
  | { type: 'eventHeard'; revision: number }
  /** From the service, or an unsent one of the member's own. */
  | { type: 'messagePut'; message: ChatMessage }
  | { type: 'messageAmended'; message: ChatMessage }
  | { type: 'messageDeleted'; id: string }
  | { type: 'unsentRemoved'; id: string }
  | { type: 'typingChanged'; typist: Typist; isTyping: boolean }
  /** The member no longer belongs to the channel. */
  | { type: 'accessLost'; userId: string };

const keepIfEqual = <Value>(held: Value, next: Value) =>
  JSON.stringify(held) === JSON.stringify(next) ? held : next;

export const findInChannel = (state: ChannelState, id: string) =>
  [state.timeline, ...Object.values(state.threads)].map((each) => findMessage(each, id)).find(Boolean);

function takeRecord(state: ChannelState, record: ChannelRecord): ChannelState {
  const { members, muted, unread_count, latest_message, revision, ...data } = record;
  if (revision <= state.revision) return state;
  return {
    ...state,
    isKnown: true,
    data: keepIfEqual(state.data, data),
    members: keepIfEqual(
      state.members,
      Object.fromEntries(members.map((member) => [member.user_id, member])),
    ),
    isMuted: muted,
    unreadCount: unread_count,
    latestMessage: keepIfEqual(state.latestMessage, latest_message),
    revision,
  };
}

function changeTimeline(
  state: ChannelState,
  parentId: string | undefined,
  change: (held: Timeline) => Timeline,
) {
  const held = timelineOf(state, parentId);
  const timeline = change(held);
  if (timeline === held) return state;
  return parentId
    ? { ...state, threads: { ...state.threads, [parentId]: timeline } }
    : { ...state, timeline };
}

/** A reply that is also shown in the channel lives in two timelines. */
function changeWhereItLives(state: ChannelState, message: ChatMessage, change: typeof putMessage) {
  const { parent_id, show_in_channel } = message;
  const homes = parent_id && show_in_channel ? [parent_id, undefined] : [parent_id];
  return homes.reduce((next, home) => changeTimeline(next, home, (held) => change(held, message)), state);
}

const changeEverywhere = (state: ChannelState, change: (held: Timeline) => Timeline) =>
  [undefined, ...Object.keys(state.threads)].reduce(
    (next, home) => changeTimeline(next, home, change),
    state,
  );

const removeEverywhere = (state: ChannelState, id: string) =>
  changeEverywhere(state, (held) => removeMessage(held, id));

function takeChanges(
  state: ChannelState,
  parentId: string | undefined,
  { messages, deletedIds, revision, isLast }: MessageChanges,
  { since = 0 }: PageRange,
) {
  const actions: ChannelAction[] = [
    ...deletedIds.map((id) => ({ type: 'messageDeleted' as const, id })),
    ...messages.map((message) => ({ type: 'messagePut' as const, message })),
  ];
  return changeTimeline(actions.reduce(channelReducer, state), parentId, (held) =>
    // An older page that came meanwhile may have missed what has changed in it: that is still to be asked for.
    held.from < since ? held : { ...held, revision, isBehind: !isLast },
  );
}

/** Events, answers and the member's own changes may come in any order, and more than once. */
export function channelReducer(state = EmptyChannelState, action: ChannelAction): ChannelState {
  switch (action.type) {
    case 'recordReceived':
      return takeRecord(state, action.record);
    case 'pageReceived': {
      const messages = action.page.messages.filter(({ id }) => !state.deletedIds.has(id));
      return changeTimeline(state, action.parentId, (held) =>
        putPage(held, { ...action.page, messages }, action.range),
      );
    }
    case 'eventsMissed':
      return changeEverywhere(state, (held) => (held.isLoaded ? { ...held, isBehind: true } : held));
    case 'changesReceived':
      return takeChanges(state, action.parentId, action.changes, action.range);
    case 'eventHeard':
      return changeEverywhere(state, (held) => hearOf(held, action.revision));
    case 'messagePut':
      return state.deletedIds.has(action.message.id)
        ? state
        : changeWhereItLives(state, action.message, putMessage);
    case 'messageAmended':
      return changeWhereItLives(state, action.message, amendMessage);
    case 'messageDeleted':
      return { ...removeEverywhere(state, action.id), deletedIds: new Set(state.deletedIds).add(action.id) };
    case 'unsentRemoved': {
      const message = findInChannel(state, action.id);
      return message && isUnsent(message) ? removeEverywhere(state, action.id) : state;
    }
    case 'typingChanged': {
      const others = state.typing.filter(({ user }) => user.id !== action.typist.user.id);
      const typing = keepIfEqual(state.typing, action.isTyping ? [...others, action.typist] : others);
      return typing === state.typing ? state : { ...state, typing };
    }
    case 'accessLost': {
      const { isKnown, data, revision } = state;
      // Somebody who was removed while offline gets no record that says so.
      const { [action.userId]: _gone, ...members } = state.members;
      return { ...EmptyChannelState, isKnown, data, members, revision };
    }
  }
}
