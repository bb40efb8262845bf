import { randomBytes } from 'node:crypto';
import type { Exchange, Feature } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { sendPage } from '../../kit/page';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { defineState, type World } from '../../kit/world';
import { findChannel, mayWrite, postMessage } from '../chat';
import { Alex } from '../identity/accounts';
import { findProfile, presentUser } from '../members';
import { sendPush } from '../push';

type Room = { id: number; ownerId: string; roomName: string; description: string };

const rooms = defineState('sessionRooms', (): Room[] => [
  { id: 1, ownerId: Alex, roomName: 'thursday-mix-review', description: 'Thursday mix review' },
]);

const pathOf = (roomName: string) => `/rooms/${roomName}`;

function createRoom(world: World, ownerId: string) {
  const name = findProfile(world, ownerId)?.name;
  const room = {
    id: (rooms(world)[0]?.id ?? 0) + 1,
    ownerId,
    roomName: randomBytes(6).toString('hex'),
    description: name ? `Session with ${name}` : '',
  };
  rooms(world).unshift(room);
  // It is a query that asks for it, and those cause no save.
  world.save();
  return world.origin + pathOf(room.roomName);
}

/** A channel's room is named after the channel's id. */
function startInChannel(world: World, userId: string, channelId: string) {
  const channel = findChannel(world, channelId);
  if (!channel || !mayWrite(channel, userId) || channel.data.usersConnectedInNetwork === false)
    throw problem('Forbidden');
  const path = pathOf(channel.id);
  const sessionUrl = world.origin + path;
  postMessage(
    world,
    channel,
    { userId, attachments: [{ type: 'TavroSession', sessionUrl: path }] },
    { withoutPush: true },
  );
  const push = {
    kind: 'SessionStarted',
    payload: { sessionUrl },
    title: presentUser(world, userId).name,
    body: 'Session started',
  } as const;
  for (const member of channel.members)
    if (member.userId !== userId && !member.isMuted) sendPush(world, { ...push, userId: member.userId });
  return sessionUrl;
}

function sendRoom({ world, response, params: { name = '' } }: Exchange) {
  const room = rooms(world).find(({ roomName }) => roomName === name);
  if (!room && !findChannel(world, name)) throw new HttpError(404, 'No such room.');
  sendPage(
    response,
    room?.description || 'Session room',
    '<p>In the online service, this is where you see each other and hear what plays in your DAW.</p>',
  );
}

const sendOffer = ({ response }: Exchange) =>
  sendPage(
    response,
    'Sessions',
    '<p>A room for video calls in which everybody hears your DAW as you do. Start one and share its address.</p>',
  );

export const sessions = {
  resolvers: {
    Query: {
      sessionUrl: (_, __, { world, userId }) => createRoom(world, userId),
      sessionsReservations: (_, __, { world, userId }) => ({
        data: rooms(world)
          .filter(({ ownerId }) => ownerId === userId)
          .map((room) => ({ ...room, url: world.origin + pathOf(room.roomName) })),
      }),
    },
    Mutation: {
      createSessionUrl: (_, { channelId }, { world, userId }) => startInChannel(world, userId, channelId),
    },
  },
  routes: [
    { name: 'sessionRoom', method: 'GET', path: /^\/rooms\/(?<name>[\w-]+)$/, handle: sendRoom },
    { name: 'sitePage', method: 'GET', path: '/en/sessions', handle: sendOffer },
  ],
  forgetUser: (world, userId) => removeFrom(rooms(world), ({ ownerId }) => ownerId === userId),
} satisfies Feature;
