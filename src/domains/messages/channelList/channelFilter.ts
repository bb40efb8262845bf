import type { ChannelFilter, ChannelSort, ChannelState } from '../client/types';
import { ChannelTypes } from '../constants';

export type ListKind = 'messages' | 'channels' | 'all';

export const ChannelDefaultSort: ChannelSort = { last_message_at: -1 };

/** Only a search finds hidden channels. */
export function getChannelFilter(show: ListKind, userId: string, text: string): ChannelFilter {
  const user: ChannelFilter = {
    type: { $eq: ChannelTypes.User },
    frozen: { $eq: false },
    hidden: false,
    ...(text && { 'member.user.name': { $autocomplete: text } }),
  };
  const project: ChannelFilter = {
    type: { $eq: ChannelTypes.Project },
    hidden: false,
    ...(text && { name: { $autocomplete: text } }),
  };
  const branches = { messages: [user], channels: [project], all: [user, project] }[show];
  const hidden = text ? branches.map((branch) => ({ ...branch, hidden: true })) : [];
  return { members: { $in: [userId] }, $or: [...branches, ...hidden] };
}

/** What the filter asks of a channel whatever the text, for one that an event tells of. */
export function isOfKind(show: ListKind, userId: string, cid: string, { members, data }: ChannelState) {
  if (!(userId in members)) return false;
  if (cid.startsWith(`${ChannelTypes.Project}:`)) return show !== 'messages';
  return cid.startsWith(`${ChannelTypes.User}:`) && show !== 'channels' && !data.frozen;
}
