import { defineState, type World } from '../../kit/world';
import { demonstrationChannels } from './demonstration';

export const channels = defineState('chatChannels', demonstrationChannels);

const clock = defineState('chatRevision', () => ({ last: 0 }));

/**
 * Orders every change and every reading, so that a client can tell which of two things is the newer.
 * It follows the time, and so never repeats itself, not even when a kill has lost the last save.
 */
export const nextRevision = (world: World) =>
  (clock(world).last = Math.max(clock(world).last + 1, Date.now() * 1000));

export const findChannel = (world: World, channelId: string) =>
  channels(world).find(({ id }) => id === channelId);

export function findMessage(world: World, messageId: string) {
  for (const channel of channels(world)) {
    const message = channel.messages.findLast(({ id }) => id === messageId);
    if (message) return { channel, message };
  }
  return undefined;
}
