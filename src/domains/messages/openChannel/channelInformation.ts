/*
 * Turns a channel's type, data and loaded members into the flat values that a screen shows: flags,
 * titles, pictures and avatars. The widest result comes from describeChannel, which spreads
 * getChannelInformation, and that in turn takes the people from getChannelMembers and chooses
 * between the channel's own name and theirs. The results are snapshots computed from the
 * arguments, so they have to be computed again once the name, image or members change.
 */
import type { ChatUser } from '../client/types';
import { getChannelMembers, getJoinedNames, isChannelOwner, type ChannelLike } from './channelMembers';
import { ChannelTypes } from '../constants';

export type ChannelAvatarEntry = {
  userId: string;
  name: string;
  avatarUrl: string;
  primaryOccupation: string;
  isProfileLinkDisabled: boolean;
};

export type ChannelInformation = {
  isProject: boolean;
  isProjectOrWorkChannel: boolean;
  isOneChannelForNUsers: boolean;
  channelTitle?: string;
  channelDescription?: string;
  channelImage?: string;
  firstMember?: ChatUser;
  firstMemberName?: string;
  firstMemberAvatarUrl?: string;
  avatarUrls: ChannelAvatarEntry[];
  displayedTitle: { result: string; amountOfNamesNotIncluded?: number };
};

/**
 * With four other members, the title joins the first two names and reports 2 in
 * amountOfNamesNotIncluded.
 */
const NamesInTitle = 2;

export const isProjectChannel = (type?: string) => type === ChannelTypes.Project;
export const isUserChannel = (type?: string) => type === ChannelTypes.User;
export const isProjectNetworkWork = (type?: string) => type === ChannelTypes.NetworkWork;
export const isProjectOrWorkChannelHelper = (type?: string) =>
  isProjectChannel(type) || isProjectNetworkWork(type);

export const getChannelProperties = (channel: ChannelLike | undefined) => ({
  projectId: channel?.data.projectId,
});

const toAvatarEntry = (user?: ChatUser): ChannelAvatarEntry => ({
  userId: user?.id ?? '',
  name: user?.name ?? '',
  avatarUrl: user?.avatarUrl ?? '',
  primaryOccupation: user?.primaryOccupation ?? '',
  isProfileLinkDisabled: !user?.permalink,
});

/**
 * An id alone isn't enough to keep an entry, so in a group a member without a name, picture and
 * occupation gets no avatar.
 */
const hasSomethingToShow = (entry: ChannelAvatarEntry) =>
  entry.name || entry.avatarUrl || entry.primaryOccupation;

export function getChannelInformation(
  channel: ChannelLike,
  currentUserId: string | undefined,
): ChannelInformation {
  const { firstMember, otherMembers } = getChannelMembers(channel, currentUserId);
  const { name, description, image } = channel.data;
  const isProject = isProjectChannel(channel.type);
  const isProjectOrWorkChannel = isProjectOrWorkChannelHelper(channel.type);
  // Holds for projects too, so their avatarUrls can list several people although
  // isOneChannelForNUsers stays false for them.
  const hasSeveralOthers = otherMembers.length > 1;
  const isOneChannelForNUsers = hasSeveralOthers && !isProjectOrWorkChannel;
  // A project shows its own image and any other type shows the first member's picture, so
  // firstMemberAvatarUrl below holds the project's image when there is one.
  const channelImage = isProject ? image : firstMember?.avatarUrl;
  // A name equal to the first member's doesn't count as a title, so a caller can tell a real title
  // from a repeated person's name.
  const channelTitle = name === firstMember?.name ? undefined : name;

  return {
    isProject,
    isProjectOrWorkChannel,
    isOneChannelForNUsers,
    channelTitle,
    channelDescription: description,
    channelImage,
    firstMember,
    firstMemberName: firstMember?.name,
    firstMemberAvatarUrl: channelImage || firstMember?.avatarUrl,
    avatarUrls: hasSeveralOthers
      ? otherMembers.map(({ user }) => toAvatarEntry(user)).filter(hasSomethingToShow)
      : [toAvatarEntry(firstMember)],
    displayedTitle: isOneChannelForNUsers
      ? getJoinedNames({ members: otherMembers, membersLimit: NamesInTitle })
      : { result: (isProjectOrWorkChannel ? channelTitle : firstMember?.name) ?? '' },
  };
}

/** All that a screen, its header and its sheets tell of a channel. */
export const describeChannel = (channel: ChannelLike, currentUserId: string) => ({
  isUserType: isUserChannel(channel.type),
  isOwner: isChannelOwner(channel, currentUserId),
  isCurrentUserChannelMember: currentUserId in channel.state.members,
  otherMembers: getChannelMembers(channel, currentUserId).otherMembers,
  ...getChannelInformation(channel, currentUserId),
  ...getChannelProperties(channel),
});

export type ChannelDescription = ReturnType<typeof describeChannel>;
