import type { Channel, ChatClient } from '../client/types';
import { ChannelDefaultSort, getChannelFilter, type ListKind } from './channelFilter';
import { listedChannels, rankOf, type Reach } from './listedChannels';

export const ChannelsPerPage = 30;

export type ListQuery = { client: ChatClient; show: ListKind; text: string };

const ask = ({ client, show, text }: ListQuery, offset: number, limit: number) =>
  client.queryChannels(getChannelFilter(show, client.userId ?? '', text), ChannelDefaultSort, {
    offset,
    limit,
  });

function reachAfter({ text }: ListQuery, page: Channel[], limit: number, before?: Reach): Reach {
  const last = page[limit - 1];
  return {
    downTo: last ? rankOf(last.cid, last.state) : '',
    found: text ? new Set([...(before?.found ?? []), ...page.map(({ cid }) => cid)]) : undefined,
  };
}

export const readFromTop = async (query: ListQuery, count: number) =>
  reachAfter(query, await ask(query, 0, count), count);

/** The page begins with the last row held. If it begins further down, rows have gone meanwhile and one may be missed. */
export async function readNextPage(query: ListQuery, reach: Reach) {
  const held = listedChannels(query.client, query.show, reach).length;
  const page = await ask(query, Math.max(held - 1, 0), ChannelsPerPage + 1);
  const joinsOn = held <= 1 || (page[0] && rankOf(page[0].cid, page[0].state) >= reach.downTo);
  return joinsOn
    ? reachAfter(query, page, ChannelsPerPage + 1, reach)
    : readFromTop(query, held + ChannelsPerPage);
}
