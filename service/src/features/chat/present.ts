import type { World } from '../../kit/world';
import { presentUser, TavroBot } from '../members';
import { linkCardsOf } from './linkCards';
import {
  cidOf,
  isShownInChannel,
  membershipOf,
  type Attachment,
  type ChannelMember,
  type ChannelRecord,
  type ChatMessage,
  type Membership,
  type StoredChannel,
  type StoredMessage,
} from './records';
import { channels, nextRevision } from './state';

type AttachmentPresenter = (world: World, channelId: string, attachment: Attachment) => Attachment;
const presenters: AttachmentPresenter[] = [];

/** For what an attachment can't keep, such as an address that expires: it is added whenever the message goes out. */
export const presentAttachmentsWith = (presenter: AttachmentPresenter) => void presenters.push(presenter);

/** The port may be another after a restart. */
const resolve = (world: World, address: string | undefined) =>
  typeof address === 'string' && address.startsWith('/') ? world.origin + address : address;

function presentAttachment(world: World, channel: StoredChannel, stored: Attachment) {
  const attachment = { ...stored };
  for (const field of ['thumb_url', 'og_scrape_url', 'title_link', 'sessionUrl'] as const)
    if (field in stored) attachment[field] = resolve(world, stored[field]);
  return presenters.reduce((shown, presenter) => presenter(world, channel.id, shown), attachment);
}

export function presentMessage(world: World, channel: StoredChannel, stored: StoredMessage): ChatMessage {
  const { userId, mentionedIds, reactions, replierIds, attachments, ...fields } = stored;
  const user = (id: string) => presentUser(world, id);
  const quoted =
    stored.quoted_message_id && channel.messages.find(({ id }) => id === stored.quoted_message_id);
  return {
    ...fields,
    cid: cidOf(channel),
    type: stored.parent_id ? 'reply' : 'regular',
    status: 'received',
    user: user(userId),
    attachments: [...attachments, ...linkCardsOf(world, stored)].map((attachment) =>
      presentAttachment(world, channel, attachment),
    ),
    mentioned_users: mentionedIds.map(user),
    latest_reactions: reactions.map((each) => ({
      type: each.type,
      user_id: each.userId,
      user: user(each.userId),
    })),
    reply_count: replierIds.length,
    thread_participants: [...new Set(replierIds)].map(user),
    ...(quoted && { quoted_message: { id: quoted.id, text: quoted.text, user: user(quoted.userId) } }),
  };
}

export const presentMember = (world: World, { userId, role }: Membership): ChannelMember => ({
  user_id: userId,
  role,
  user: presentUser(world, userId),
});

function countUnread({ messages }: StoredChannel, member: Membership | undefined) {
  if (!member || member.isMuted) return 0;
  const unread = messages.slice(messages.findLastIndex(({ position }) => position <= member.readUpTo) + 1);
  return unread.filter((each) => isShownInChannel(each) && ![member.userId, TavroBot].includes(each.userId))
    .length;
}

export const countUnreadChannels = (world: World, userId: string) =>
  channels(world).filter((channel) => {
    const member = membershipOf(channel, userId);
    // A frozen chat is in no list, so its mark could never be cleared.
    return !member?.isHidden && !channel.data.frozen && countUnread(channel, member) > 0;
  }).length;

export const latestMessageOf = (channel: StoredChannel) => channel.messages.findLast(isShownInChannel);

export function presentChannel(world: World, channel: StoredChannel, userId: string): ChannelRecord {
  const [member, latest] = [membershipOf(channel, userId), latestMessageOf(channel)];
  return {
    ...channel.data,
    cid: cidOf(channel),
    id: channel.id,
    type: channel.type,
    image: resolve(world, channel.data.image),
    frozen: !!channel.data.frozen,
    hidden: !!member?.isHidden,
    last_message_at: latest?.created_at,
    members: channel.members.map((each) => presentMember(world, each)),
    muted: !!member?.isMuted,
    unread_count: countUnread(channel, member),
    latest_message: member && latest && presentMessage(world, channel, latest),
    revision: nextRevision(world),
  };
}
