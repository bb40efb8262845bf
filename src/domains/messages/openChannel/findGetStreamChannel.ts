/*
 * Looks a channel up by id with up to two queries, one for each value of `hidden`, and returns the
 * first match; when neither finds one, it logs an error and gives undefined.
 */
import { EventIds, log } from '#/foundation/logging';
import type { ChatClient } from '../client/types';

/** A channel that the member has hidden is found too. */
export async function findGetStreamChannel(client: ChatClient, id: string) {
  for (const hidden of [true, false]) {
    const [channel] = await client.queryChannels({ id, hidden }, undefined, { limit: 1 });
    if (channel) return channel;
  }
  log.error('Failed to retrieve getStream channel', EventIds.LoadGetStreamChannelError, undefined, {
    channelId: id,
  });
  return undefined;
}
