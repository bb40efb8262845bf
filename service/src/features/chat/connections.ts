import { randomUUID } from 'node:crypto';
import type { SocketMessage } from '../../../../src/domains/messages/client/transport';
import { defineMemory, type World } from '../../kit/world';
import { presentUser } from '../members';
import { countUnreadChannels, presentChannel } from './present';
import { cidOf, type ChatEvent, type StoredChannel, type StoredMessage } from './records';
import { userIdOfChatToken } from './tokens';

type Wire = { send(event: ChatEvent): void; close(): void };

type Connection = Wire & {
  userId: string;
  sequence: number;
  /** What is in front of the member, in the words of the socket's message. */
  reading: string[];
  isSilent?: boolean;
};

export const connections = defineMemory(() => new Set<Connection>());
export const disturbances = defineMemory(() => ({ rejectConnections: 0, loseEvents: 0 }));

export const connectionsOf = (world: World, userId: string) =>
  [...connections(world)].filter((connection) => connection.userId === userId);

function deliver(world: World, connection: Connection, event: ChatEvent) {
  const sequence = ++connection.sequence;
  if (event.cid && disturbances(world).loseEvents > 0) disturbances(world).loseEvents--;
  else if (!connection.isSilent) connection.send({ ...event, sequence });
}

/** Tells the channel's members, or some of them. Each gets the channel as they see it. */
export function announce(
  world: World,
  channel: StoredChannel,
  event: ChatEvent,
  userIds = channel.members.map(({ userId }) => userId),
) {
  const address = { cid: cidOf(channel), channel_id: channel.id, channel_type: channel.type };
  for (const connection of connections(world)) {
    const { userId } = connection;
    if (!userIds.includes(userId)) continue;
    const view = event.type.startsWith('typing.')
      ? {}
      : {
          channel: presentChannel(world, channel, userId),
          unread_channels: countUnreadChannels(world, userId),
        };
    deliver(world, connection, { ...event, ...address, ...view });
  }
}

export function isReading(
  world: World,
  userId: string,
  channel: StoredChannel,
  { attachments }: StoredMessage,
) {
  const cid = cidOf(channel);
  const comments = attachments.filter(({ type }) => type === 'TavroAnnotation');
  const places = [cid, ...comments.map(({ assetId }) => `${cid}/${assetId}`)];
  return connectionsOf(world, userId).some(({ reading }) => places.some((each) => reading.includes(each)));
}

/** The service's end of one socket. The token comes in the first message, so that it stands in no address. */
export function acceptSocket(world: World, wire: Wire) {
  let connection: Connection | undefined;

  function greet(token: unknown) {
    const userId = userIdOfChatToken(world, token);
    const isRejected = disturbances(world).rejectConnections > 0;
    if (isRejected) disturbances(world).rejectConnections--;
    if (!userId || isRejected) return wire.close();
    connection = { ...wire, userId, sequence: 0, reading: [] };
    connections(world).add(connection);
    deliver(world, connection, {
      type: 'health.check',
      connection_id: randomUUID(),
      me: presentUser(world, userId),
      unread_channels: countUnreadChannels(world, userId),
    });
  }

  return {
    receive(message: SocketMessage) {
      if (!connection) greet(message.type === 'connect' && message.token);
      else if (message.type === 'health.check') deliver(world, connection, { type: 'health.check' });
      else if (message.type === 'reading' && Array.isArray(message.places))
        connection.reading = message.places;
    },
    end() {
      if (connection) connections(world).delete(connection);
    },
  };
}
