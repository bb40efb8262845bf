import { HttpError } from '../../kit/http';
import type { World } from '../../kit/world';
import { presentUser } from '../members';
import { latestMessageOf } from './present';
import { cidOf, membershipOf, type ChannelFilter, type ChannelSort, type StoredChannel } from './records';
import { channels } from './state';

type Operators = { $eq?: unknown; $in?: unknown[]; $autocomplete?: string };

const wordsOf = (text: unknown) =>
  typeof text === 'string'
    ? (text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().match(/\S+/g) ?? [])
    : [];

/** Every typed word begins some word of the value. */
const completes = (value: unknown, typed: string) =>
  wordsOf(typed).every((start) => wordsOf(value).some((word) => word.startsWith(start)));

function meets(value: unknown, condition: unknown) {
  if (typeof condition !== 'object' || !condition) return value === condition;
  const { $eq, $in, $autocomplete } = condition as Operators;
  return (
    ($eq === undefined || value === $eq) &&
    ($in === undefined || (Array.isArray($in) && $in.includes(value))) &&
    ($autocomplete === undefined || completes(value, $autocomplete))
  );
}

/** A field may have several values, such as a channel's members: one of them has to meet the condition. */
export const matches = (fields: Record<string, unknown[]>, filter: object): boolean =>
  Object.entries(filter).every(([name, condition]: [string, unknown]) =>
    name === '$or'
      ? Array.isArray(condition) && condition.some((branch: object) => matches(fields, branch))
      : Object.hasOwn(fields, name) && fields[name]!.some((value) => meets(value, condition)),
  );

const fieldsOf = (world: World, channel: StoredChannel, userId: string) => ({
  id: [channel.id],
  cid: [cidOf(channel)],
  type: [channel.type],
  name: [channel.data.name],
  frozen: [!!channel.data.frozen],
  hidden: [!!membershipOf(channel, userId)?.isHidden],
  members: channel.members.map((member) => member.userId),
  // One's own name would find every chat.
  'member.user.name': channel.members
    .filter((member) => member.userId !== userId)
    .map((member) => presentUser(world, member.userId).name),
});

const isFilter = (filter: ChannelFilter | null): boolean =>
  typeof filter === 'object' &&
  !!filter &&
  (!('$or' in filter) || (Array.isArray(filter.$or) && filter.$or.every(isFilter)));

const speaksOfHidden = (filter: ChannelFilter): boolean =>
  'hidden' in filter || !!filter.$or?.some(speaksOfHidden);

/** No two channels share it, so that clients, which sort what they hear of in the same way, agree with the pages. */
function rankOf(channel: StoredChannel) {
  const { created_at = channel.data.created_at, position = 0 } = latestMessageOf(channel) ?? {};
  return `${created_at} ${String(position).padStart(12, '0')} ${cidOf(channel)}`;
}

/** Made by picking somebody in a "To:" line, which is nobody else's business. */
const isUnwritten = ({ messages, members }: StoredChannel) =>
  messages.length === 0 && members.every(({ isHidden }) => isHidden);

export function queryChannels(world: World, userId: string, asked: ChannelFilter, sort: ChannelSort = {}) {
  if (!isFilter(asked)) throw new HttpError(400, 'The filter is malformed.');
  const filter = speaksOfHidden(asked) ? asked : { ...asked, hidden: false };
  const isAskedById = 'id' in filter || 'cid' in filter;
  return channels(world)
    .filter((channel) => membershipOf(channel, userId) || (channel.isCommunity && isAskedById))
    .filter((channel) => isAskedById || !isUnwritten(channel))
    .filter((channel) => matches(fieldsOf(world, channel, userId), filter))
    .sort((a, b) => (sort.last_message_at ?? -1) * (rankOf(a) < rankOf(b) ? -1 : 1));
}
