import { randomUUID } from 'node:crypto';
import type { World } from '../../kit/world';
import { announce } from './connections';
import { postBotMessage } from './messages';
import { membershipOf, type Role, type StoredChannel } from './records';
import { channels, nextRevision } from './state';

export type NewChannel = Pick<StoredChannel, 'type' | 'isCommunity'> & {
  id?: string;
  data?: Partial<StoredChannel['data']>;
  members: Record<string, Role>;
  /** For all of them, until the first message. */
  isHidden?: boolean;
};

export function createChannel(
  world: World,
  { id = randomUUID(), data, members, isHidden, ...rest }: NewChannel,
) {
  const channel: StoredChannel = {
    ...rest,
    id,
    data: { created_at: new Date().toISOString(), ...data },
    members: Object.entries(members).map(([userId, role]) => ({ userId, role, readUpTo: 0, isHidden })),
    messages: [],
  };
  channels(world).push(channel);
  announce(world, channel, { type: 'notification.added_to_channel' });
  return channel;
}

/** The chat of exactly these members. */
export const findUserChannel = (world: World, userIds: string[]) =>
  channels(world).find(
    (channel) =>
      channel.type === 'user' &&
      channel.members.length === new Set(userIds).size &&
      userIds.every((userId) => membershipOf(channel, userId)),
  );

export function updateChannel(world: World, channel: StoredChannel, data: Partial<StoredChannel['data']>) {
  Object.assign(channel.data, data);
  announce(world, channel, { type: 'channel.updated' });
}

/** Gives a member who is there already the role. What was said before someone came counts as read. */
export function addMember(world: World, channel: StoredChannel, userId: string, role: Role) {
  const member = membershipOf(channel, userId);
  if (member) member.role = role;
  else {
    channel.members.push({ userId, role, readUpTo: nextRevision(world) });
    announce(world, channel, { type: 'notification.added_to_channel' }, [userId]);
  }
  announce(world, channel, { type: 'channel.updated' });
}

export function removeMember(world: World, channel: StoredChannel, userId: string) {
  if (!membershipOf(channel, userId)) return;
  channel.members = channel.members.filter((member) => member.userId !== userId);
  announce(world, channel, { type: 'notification.removed_from_channel' }, [userId]);
  announce(world, channel, { type: 'channel.updated' });
}

export function deleteChannel(world: World, channel: StoredChannel) {
  for (const { userId } of channel.members) removeMember(world, channel, userId);
  channels(world).splice(channels(world).indexOf(channel), 1);
}

export function joinCommunity(world: World, channel: StoredChannel, userId: string) {
  addMember(world, channel, userId, 'member');
  postBotMessage(world, channel, 'UserJoinedProject', { actorId: userId, tavroUserRole: 'Collaborator' });
}
