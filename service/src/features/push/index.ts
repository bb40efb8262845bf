import type { WebSocket } from 'ws';
import type { Exchange, Feature } from '../../kit/feature';
import { readJson, sendJson } from '../../kit/http';
import { receive, received } from '../../kit/inbox';
import { defineMemory, type World } from '../../kit/world';
import { userIdOf } from '../identity/tokens';

export type Push = {
  userId: string;
  title?: string;
  body?: string;
  /** Without a kind, the notification carries no data. */
  kind?: string;
  payload?: Record<string, unknown>;
  /** Its tap starts the page anew, as it starts a phone's application that wasn't running. */
  startsApp?: boolean;
};

/** The devices that listen, each with the user it is bound to. */
const devices = defineMemory(() => new Map<WebSocket, string>());

const devicesOf = (world: World, userId: string) =>
  [...devices(world)].filter(([, boundTo]) => boundTo === userId).map(([device]) => device);

/** Gives the number of devices that it reached. */
export function sendPush(world: World, { userId, kind, payload, body = kind ?? '', ...rest }: Push) {
  const notification = { ...rest, body, additionalData: kind ? { kind, payload } : undefined };
  const reached = devicesOf(world, userId);
  const text = JSON.stringify(notification);
  world.tellWhenSaved(() => reached.forEach((device) => device.send(text)));
  return reached.length;
}

/** The member's access token comes as the first message, so that it stands in no address. */
function bindDevice(world: World, device: WebSocket) {
  device.once('message', (token: Buffer) => {
    const userId = userIdOf(world, token.toString());
    if (userId) devices(world).set(device, userId);
    else device.close();
  });
  device.on('close', () => devices(world).delete(device));
}

async function keepCall({ world, request, response }: Exchange) {
  receive(world, 'pushCalls', await readJson(request));
  sendJson(response, {});
}

export const push = {
  routes: [{ name: 'pushCall', method: 'POST', path: '/push/calls', changesNothing: true, handle: keepCall }],
  sockets: [{ path: '/push/stream', handle: bindDevice }],
  controls: {
    sendPush,
    pushDevices: (world, { userId }: { userId: string }) => devicesOf(world, userId).length,
    pushCalls: (world) => received<{ name: string; key?: string; value?: string }>(world, 'pushCalls'),
  },
} satisfies Feature;
