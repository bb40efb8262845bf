/*
 * Answers who is in a channel and in what role, mostly from the members already loaded in its
 * state. The bot is taken out before people are counted or named, so titles and group checks built
 * on these results don't see it. Just isUserChannelMember goes to the service, for when the loaded
 * members can't settle the question.
 */
import type { Channel, ChannelMember, ChatUser } from '../client/types';
import { TavroBotUserId } from '../constants';

/** A channel, or what a component has selected of its state. */
export type ChannelLike = Pick<Channel, 'type' | 'data'> & { state: Pick<Channel['state'], 'members'> };

export const isTavroBotMember = (member?: ChannelMember) => member?.user_id === TavroBotUserId;
export const isTavroBotUser = (user?: ChatUser) => user?.id === TavroBotUserId;

/**
 * With nobody else left, firstMember falls back to the current user, and without any people it is
 * undefined. An undefined currentUserId excludes no one from otherMembers.
 */
export function getChannelMembers(channel: ChannelLike | undefined, currentUserId: string | undefined) {
  const members = Object.values(channel?.state.members ?? {});
  const realMembers = members.filter((member) => !isTavroBotMember(member));
  const otherMembers = realMembers.filter((member) => member.user_id !== currentUserId);
  return { members, realMembers, otherMembers, firstMember: (otherMembers[0] ?? realMembers[0])?.user };
}

/**
 * Without a limit, slice takes everyone. Five members with a limit of 2 give two names and a
 * remainder of 3; a member without a user still counts and leaves an empty name.
 */
export function getJoinedNames({
  members,
  membersLimit,
}: {
  members: ChannelMember[];
  membersLimit?: number;
}) {
  const named = members.slice(0, membersLimit);
  return {
    result: named.map(({ user }) => user?.name ?? '').join(', '),
    amountOfNamesNotIncluded: members.length - named.length,
  };
}

export const isChannelOwner = (channel: ChannelLike | undefined, userId: string | undefined) =>
  !!userId && channel?.state.members[userId]?.role === 'owner';

export const isUserChannelMember = async ({ channel, userId }: { channel: Channel; userId: string }) =>
  (await channel.queryMembers({ user_id: userId })).length > 0;
