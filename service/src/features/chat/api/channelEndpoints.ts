import { presentUser } from '../../members';
import { joinCommunity } from '../channels';
import { announce } from '../connections';
import { matches, queryChannels } from '../filters';
import { presentChannel, presentMember, presentMessage } from '../present';
import {
  isShownInChannel,
  MaxDeletions,
  membershipOf,
  type ChannelFilter,
  type ChannelSort,
  type ChatEventType,
  type MemberFilter,
  type Membership,
  type MessageFilter,
  type PageRange,
  type SearchOptions,
  type StoredChannel,
  type StoredMessage,
} from '../records';
import { nextRevision } from '../state';
import {
  ownChannel,
  readableMessage,
  requireWriter,
  visibleChannel,
  type Call,
  type Endpoint,
} from './endpoint';

/** About as many messages as somebody catches up on by reading. */
const MaxChanges = 200;

function listChannels(
  call: Call<{ filter: ChannelFilter; sort: ChannelSort; limit: number; offset: number }>,
) {
  const { filter = {}, sort, limit = 30, offset = 0 } = call.payload;
  const found = queryChannels(call.world, call.userId, filter, sort).slice(offset, offset + limit);
  return { channels: found.map((channel) => presentChannel(call.world, channel, call.userId)) };
}

/** Nothing when so much has changed that a fresh page is less to load. */
function changesOf({ world, payload }: Call<PageRange>, channel: StoredChannel, all: StoredMessage[]) {
  const { since = 0, changedAfter = 0, limit = 40 } = payload;
  const { deletions = [] } = channel;
  const isForgotten = deletions.length === MaxDeletions && deletions[0]!.revision > changedAfter;
  // New ones go in their order, whatever has been done to them since, so that no hole is left behind.
  const turnOf = ({ position, revision }: StoredMessage) => (position > changedAfter ? position : revision);
  const changed = all
    .filter(({ position, revision }) => position >= since && revision > changedAfter)
    .sort((a, b) => turnOf(a) - turnOf(b));
  if (changedAfter === 0 || isForgotten || changed.length > MaxChanges) return undefined;

  const part = changed.slice(0, Math.max(1, limit));
  const isLast = part.length === changed.length;
  const revision = isLast ? nextRevision(world) : turnOf(part.at(-1)!);
  const deletedIds = deletions
    .filter((each) => each.revision > changedAfter && each.revision <= revision)
    .map(({ id }) => id);
  return {
    messages: part.map((message) => presentMessage(world, channel, message)),
    deletedIds,
    revision,
    isLast,
  };
}

function pageOf(call: Call<PageRange>, channel: StoredChannel, all: StoredMessage[]) {
  const { world, userId, payload } = call;
  const { since = 0, before = Infinity, limit = 40 } = payload;
  const changes = changesOf(call, channel, all);
  if (changes) return { channel: presentChannel(world, channel, userId), ...changes };
  const earlier = all.filter(({ position }) => position < before);
  const inRange = earlier.filter(({ position }) => position >= since);
  const page = inRange.slice(-Math.max(1, limit));
  const start = page.length < inRange.length ? page[0]!.position : since;
  return {
    channel: presentChannel(world, channel, userId),
    messages: page.map((message) => presentMessage(world, channel, message)),
    from: page.length < earlier.length ? start : 0,
    revision: nextRevision(world),
  };
}

function watchChannel(call: Call<PageRange & { join: boolean }>) {
  const found = visibleChannel(call as Call);
  if (call.payload.join && !membershipOf(found, call.userId)) {
    joinCommunity(call.world, found, call.userId);
    call.world.save();
  }
  const { channel } = ownChannel(call);
  return pageOf(call, channel, channel.messages.filter(isShownInChannel));
}

function listReplies(call: Call<PageRange>) {
  const { channel, message } = readableMessage(call as Call);
  return pageOf(
    call,
    channel,
    channel.messages.filter(({ parent_id }) => parent_id === message.id),
  );
}

function listMembers(call: Call<{ cid: string; filter: MemberFilter; limit: number }>) {
  const { filter = {}, limit = 100 } = call.payload;
  const members = visibleChannel(call).members.map((member) => presentMember(call.world, member));
  return {
    members: members
      .filter((each) => matches({ user_id: [each.user_id], name: [each.user?.name] }, filter))
      .slice(0, limit),
  };
}

function search(call: Call<SearchOptions & { filter: MessageFilter }>) {
  const { channel } = ownChannel(call);
  const { filter = {}, sort, limit = 100 } = call.payload;
  const found = channel.messages.filter(({ attachments }) =>
    attachments.some(({ type, assetId }) =>
      matches({ 'attachments.type': [type], 'attachments.assetId': [assetId] }, filter),
    ),
  );
  if (sort?.created_at === -1) found.reverse();
  return {
    results: found
      .slice(0, limit)
      .map((message) => ({ message: presentMessage(call.world, channel, message) })),
  };
}

function relayTyping(call: Call<{ type: string; parent_id: string }>) {
  const { world, userId, payload } = call;
  const { channel } = ownChannel(call);
  requireWriter(channel, userId);
  const type = payload.type === 'typing.start' ? payload.type : 'typing.stop';
  const others = channel.members.map((member) => member.userId).filter((id) => id !== userId);
  announce(world, channel, { type, user: presentUser(world, userId), parent_id: payload.parent_id }, others);
  return {};
}

/** Changes how the caller keeps a channel, and tells all their devices. */
const setting = (type: ChatEventType, change: (call: Call) => Partial<Membership>) => (call: Call) => {
  const { channel, member } = ownChannel(call);
  Object.assign(member, change(call));
  announce(call.world, channel, { type }, [call.userId]);
  return { channel: presentChannel(call.world, channel, call.userId) };
};

const markRead = setting('message.read', ({ world }) => ({ readUpTo: nextRevision(world) }));
const hide = setting('channel.hidden', () => ({ isHidden: true }));
const show = setting('channel.visible', () => ({ isHidden: false }));
const mute = setting('notification.channel_mutes_updated', () => ({ isMuted: true }));
const unmute = setting('notification.channel_mutes_updated', () => ({ isMuted: false }));

export const channelEndpoints: Endpoint[] = [
  { name: 'chatChannels', method: 'POST', path: '/channels', answer: listChannels, changesNothing: true },
  {
    name: 'chatWatch',
    method: 'POST',
    path: '/channels/:type/:id/query',
    answer: watchChannel,
    changesNothing: true,
  },
  {
    name: 'chatTyping',
    method: 'POST',
    path: '/channels/:type/:id/event',
    answer: relayTyping,
    changesNothing: true,
  },
  { name: 'chatRead', method: 'POST', path: '/channels/:type/:id/read', answer: markRead },
  { name: 'chatHide', method: 'POST', path: '/channels/:type/:id/hide', answer: hide },
  { name: 'chatShow', method: 'POST', path: '/channels/:type/:id/show', answer: show },
  { name: 'chatMute', method: 'POST', path: '/moderation/mute/channel', answer: mute },
  { name: 'chatUnmute', method: 'POST', path: '/moderation/unmute/channel', answer: unmute },
  { name: 'chatReplies', method: 'GET', path: '/messages/:messageId/replies', answer: listReplies },
  { name: 'chatMembers', method: 'GET', path: '/members', answer: listMembers },
  { name: 'chatSearch', method: 'GET', path: '/search', answer: search },
];
