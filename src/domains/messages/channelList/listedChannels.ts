import type { ChannelRecord, ChatClient } from '../client/types';
import { isOfKind, type ListKind } from './channelFilter';

/** How much of the service's list has been read. */
export type Reach = {
  /** Every channel of this rank or a higher one is known. The empty text: all are. */
  downTo: string;
  /** Of a search: the channels that it has found. */
  found?: ReadonlySet<string>;
};

type RankedRecord = Pick<ChannelRecord, 'cid' | 'created_at' | 'latest_message'>;

/** The service lists channels by the same text, greatest first. */
export function rankOf({ cid, latest_message, ...data }: RankedRecord) {
  const { created_at = data.created_at, position = 0 } = latest_message ?? {};
  return `${created_at} ${String(position).padStart(12, '0')} ${cid}`;
}

/**
 * The client keeps every channel that it has heard of current, so a list holds no rows of its own: it is those
 * channels that lie within its reach. `raised` gives some a higher rank than their own, and comes first.
 */
export function listedChannels(
  client: ChatClient,
  show: ListKind,
  { downTo, found }: Reach,
  raised?: ReadonlyMap<string, string>,
) {
  const rows = [];
  for (const [cid, state] of Object.entries(client.state.channels)) {
    if (!isOfKind(show, client.userId ?? '', cid, state) || (found ? !found.has(cid) : state.data.hidden))
      continue;
    const [own, given = ''] = [
      rankOf({ cid, created_at: state.data.created_at, latest_message: state.latestMessage }),
      raised?.get(cid),
    ];
    const rank = given > own ? given : own;
    if (rank >= downTo) rows.push({ cid, rank });
  }
  return rows.sort((a, b) => (a.rank < b.rank ? 1 : -1));
}

export function channelOf(client: ChatClient, cid: string) {
  const colon = cid.indexOf(':');
  return client.channel(cid.slice(0, colon), cid.slice(colon + 1));
}
