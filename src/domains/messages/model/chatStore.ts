/*
 * Holds the open channel and the values derived from it for the current user. setStoreChannel
 * settles membership, derives the values, subscribes to the channel and writes to the store. From
 * then on follow derives them again when the members, name, description or image change. The
 * subscription and the turn counter are shared by the whole module, so one channel is followed at
 * a time and only the latest call may write.
 */
import { ScreenLeftEvent } from '#/core/navigators';
import { appEvents } from '#/foundation/events';
import { createStore, getUserSignal } from '#/foundation/store';
import type { Channel, ChannelMember, ChatMessage } from '../client/types';
import {
  getChannelInformation,
  getChannelProperties,
  isUserChannel,
  type ChannelInformation,
} from './channelInformation';
import { getChannelMembers, isChannelOwner, isUserChannelMember } from './channelMembers';

type OpenChannel = ChannelInformation & {
  channel?: Channel;
  /** The parent message of the thread that the thread viewer shows. */
  thread?: ChatMessage;
  isRequestingConnection: boolean;
  isUserType: boolean;
  isOwner: boolean;
  isCurrentUserChannelMember: boolean;
  otherMembers: ChannelMember[];
  projectId?: string;
};

const [store, useChatStore] = createStore<OpenChannel>('useChatStore', {
  isRequestingConnection: false,
  isUserType: false,
  isOwner: false,
  isCurrentUserChannelMember: false,
  isProject: false,
  isProjectOrWorkChannel: false,
  isOneChannelForNUsers: false,
  channelImage: '',
  channelTitle: '',
  channelDescription: '',
  firstMemberName: '',
  firstMemberAvatarUrl: '',
  avatarUrls: [],
  displayedTitle: { result: '' },
  otherMembers: [],
  projectId: '',
});

const derive = (channel: Channel, currentUserId: string) => ({
  channel,
  isUserType: isUserChannel(channel.type),
  isOwner: isChannelOwner(channel, currentUserId),
  isCurrentUserChannelMember: currentUserId in channel.state.members,
  otherMembers: getChannelMembers(channel, currentUserId).otherMembers,
  ...getChannelInformation(channel, currentUserId),
  ...getChannelProperties(channel),
});

/** Keeps the header true to a rename, or to a member who comes or goes. Most changes are only messages. */
function follow(channel: Channel, currentUserId: string) {
  // The default parameter reads data and state afresh at each call. The values are compared by
  // identity, so a change shows only if the channel replaces the object rather than altering it in
  // place.
  const sources = ({ data, state } = channel) => [state.members, data.name, data.description, data.image];
  let seen = sources();
  return channel.subscribe(() => {
    if (sources().every((source, index) => source === seen[index])) return;
    seen = sources();
    // Values of a channel that is no longer open must not overwrite those of its successor.
    if (store.getState().channel === channel) store.set('channelUpdated', derive(channel, currentUserId));
  });
}

let stopFollowing = () => {};
/** Grows with every `setChannel` and `reset`, so that a late answer can't bring back a channel that was left. */
let turn = 0;

export async function setStoreChannel({
  channel,
  currentUserId,
}: {
  channel: Channel;
  currentUserId: string;
}) {
  // Both are taken before the wait. If A is opened as turn 1 and B as turn 2 while A still waits,
  // A then finds 1 against 2 and leaves store and subscription alone.
  const [ownTurn, signal] = [++turn, getUserSignal()];
  // The question is asked only when the loaded members lack the user. Otherwise nothing is
  // awaited, and the store is filled within the same call.
  const isMember =
    currentUserId in channel.state.members || (await isUserChannelMember({ channel, userId: currentUserId }));
  if (ownTurn !== turn || signal.aborted) return;

  // Derived after the wait, so that changes made to the channel meanwhile are included.
  const derived = derive(channel, currentUserId);
  // The old subscription has to end before its stop function is replaced, or nothing could end it
  // any more.
  stopFollowing();
  stopFollowing = follow(channel, currentUserId);
  // Either source is enough: the answer may know a member the loaded list lacks, and the list may
  // have gained the user during the wait.
  store.set('setChannel', {
    ...derived,
    isCurrentUserChannelMember: isMember || derived.isCurrentUserChannelMember,
  });
}

const actions = {
  setChannel: setStoreChannel,
  setThread: (thread: ChatMessage | undefined) => store.set('setThread', { thread }),
  setIsRequestingConnection: (isRequestingConnection: boolean) =>
    store.set('setIsRequestingConnection', { isRequestingConnection }),
  reset() {
    turn++;
    stopFollowing();
    store.reset();
  },
};

/** The one open channel, with what its header shows. */
export const chatStore = { ...store, ...actions };
export { useChatStore };

/**
 * Selects the whole state, so a component using it follows every change; a narrower selector on
 * useChatStore spares it those renders.
 */
export const useChatStoreValues = () => useChatStore((values) => values);

// Registered on import, so leaving the screen resets the store without any component taking part.
appEvents.on(ScreenLeftEvent.ResetChat, actions.reset);
