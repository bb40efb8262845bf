import type { ChannelState, Timeline } from './types';

/** After everything that the service has. */
export const UnsentPosition = Number.MAX_SAFE_INTEGER;

export const EmptyTimeline: Timeline = {
  messages: [],
  isLoaded: false,
  hasOlder: false,
  from: UnsentPosition,
  revision: 0,
  isBehind: false,
  outside: [],
};

export const EmptyChannelState: ChannelState = {
  isKnown: false,
  data: {},
  members: {},
  isMuted: false,
  unreadCount: 0,
  timeline: EmptyTimeline,
  threads: {},
  typing: [],
  deletedIds: new Set(),
  revision: 0,
};

/** The channel's own messages, or the replies to one of them. */
export function timelineOf(state: ChannelState, parentId?: string) {
  if (!parentId) return state.timeline;
  // The id is a peer's, and may be "constructor".
  return Object.hasOwn(state.threads, parentId) ? state.threads[parentId]! : EmptyTimeline;
}
