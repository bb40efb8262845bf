/*
 * Keeps one global description of the channel in front, for code outside that screen's tree.
 * Opening a channel first writes what the loaded members tell, then asks the service about the
 * current user if they aren't among them, and corrects that one flag. The whole state is reset
 * when ScreenLeftEvent.ResetChat is emitted.
 */
import { ScreenLeftEvent } from '#/core/navigators';
import { appEvents } from '#/foundation/events';
import { createStore } from '#/foundation/store';
import type { Channel, ChatMessage } from '../client/types';
import { describeChannel, type ChannelDescription } from './channelInformation';
import { isUserChannelMember } from './channelMembers';

type OpenChannel = ChannelDescription & {
  channel?: Channel;
  /** The parent message of the thread that the thread viewer shows. */
  thread?: ChatMessage;
  isRequestingConnection: boolean;
};

/**
 * The state while no channel is open: `channel` and `thread` are absent, so readers must allow for
 * undefined.
 */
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

type Opening = { channel: Channel; currentUserId: string };

/** Asks the service about somebody who isn't among the members that are loaded. */
export async function setStoreChannel({ channel, currentUserId }: Opening) {
  const description = describeChannel(channel, currentUserId);
  // Written before the await, so readers see the new channel at once, with its membership flag
  // false until the answer arrives.
  store.set('setChannel', { channel, ...description });
  if (description.isCurrentUserChannelMember) return;
  const isCurrentUserChannelMember = await isUserChannelMember({ channel, userId: currentUserId });
  // Another channel may have been opened during the request. Comparing the channel objects drops
  // the late answer, which would otherwise overwrite the newer channel's flag.
  if (store.getState().channel === channel) store.set('setMembership', { isCurrentUserChannelMember });
}

/** The channel of the screen in front, for what lies outside that screen. */
export const chatStore = {
  ...store,
  setChannel: setStoreChannel,
  setThread: (thread: ChatMessage | undefined) => store.set('setThread', { thread }),
  setIsRequestingConnection: (isRequestingConnection: boolean) =>
    store.set('setIsRequestingConnection', { isRequestingConnection }),
};
export { useChatStore };

export const useChatStoreValues = () => useChatStore((values) => values);

appEvents.on(ScreenLeftEvent.ResetChat, store.reset);
