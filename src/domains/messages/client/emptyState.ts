import type { ChannelState, Timeline } from './types';

export const EmptyTimeline: Timeline = {
  messages: [],
  isLoaded: false,
  hasOlder: false,
  from: Infinity,
  revision: 0,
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
export const timelineOf = (state: ChannelState, parentId?: string) =>
  parentId ? (state.threads[parentId] ?? EmptyTimeline) : state.timeline;
