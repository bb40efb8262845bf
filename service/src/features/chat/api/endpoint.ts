import { HttpError } from '../../../kit/http';
import type { World } from '../../../kit/world';
import { cidOf, membershipOf, type StoredChannel } from '../records';
import { channels, findMessage } from '../state';

export type Call<Payload = object> = {
  world: World;
  userId: string;
  params: Record<string, string | undefined>;
  payload: Partial<Payload>;
};

export type Endpoint = {
  /** For the `fail` and `requests` controls. */
  name: string;
  method: 'GET' | 'POST' | 'DELETE';
  /** With ":name" for a parameter. */
  path: string;
  changesNothing?: boolean;
  answer(call: Call<never>): object;
};

/** A stranger can't tell a channel that they may not read from one that doesn't exist. */
export function visibleChannel({ world, userId, params, payload }: Call<{ cid: string }>) {
  const cid = params.type ? `${params.type}:${params.id}` : payload.cid;
  const channel = channels(world).find((each) => cidOf(each) === cid);
  if (!channel || !(channel.isCommunity || membershipOf(channel, userId)))
    throw new HttpError(404, 'No such channel.');
  return channel;
}

export function ownChannel(call: Call) {
  const channel = visibleChannel(call);
  const member = membershipOf(channel, call.userId);
  if (!member) throw new HttpError(403, 'Only members may do this.');
  return { channel, member };
}

export function readableMessage({ world, userId, params, payload }: Call<{ id: string }>) {
  const found = findMessage(world, params.messageId ?? payload.id ?? '');
  if (!found || !membershipOf(found.channel, userId)) throw new HttpError(404, 'No such message.');
  return found;
}

export const mayWrite = (channel: StoredChannel, userId: string) =>
  (membershipOf(channel, userId)?.role ?? 'viewer') !== 'viewer' &&
  !channel.data.frozen &&
  channel.data.usersConnectedInNetwork !== false;

export function requireWriter(channel: StoredChannel, userId: string) {
  if (!mayWrite(channel, userId)) throw new HttpError(403, 'You may not write in this channel.');
}
