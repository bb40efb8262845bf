import type { ServerResponse } from 'node:http';
import type { Exchange, Feature } from '../../kit/feature';
import { readJson, sendJson } from '../../kit/http';
import { inbox, receive } from '../../kit/inbox';
import { defineMemory, type World } from '../../kit/world';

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
const devices = defineMemory(() => new Map<ServerResponse, string | null>());

const devicesOf = (world: World, userId: string) =>
  [...devices(world)].filter(([, boundTo]) => boundTo === userId).map(([device]) => device);

/** Gives the number of devices that it reached. */
export function sendPush(world: World, { userId, kind, payload, body = kind ?? '', ...rest }: Push) {
  const notification = { ...rest, body, additionalData: kind ? { kind, payload } : undefined };
  const reached = devicesOf(world, userId);
  const line = `data: ${JSON.stringify(notification)}\n\n`;
  world.tellWhenSaved(() => reached.forEach((device) => device.write(line)));
  return reached.length;
}

function openStream({ world, response, url }: Exchange) {
  response
    .writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' })
    .flushHeaders();
  devices(world).set(response, url.searchParams.get('userId'));
  response.on('close', () => devices(world).delete(response));
}

async function keepCall({ world, request, response }: Exchange) {
  receive(world, 'pushCalls', await readJson(request));
  sendJson(response, {});
}

export const push = {
  // A browser allows six connections to an origin, and each tab holds one for its stream: not the backend's.
  webappRoutes: [
    { name: 'pushStream', method: 'GET', path: '/push/stream', handle: openStream },
    { name: 'pushCall', method: 'POST', path: '/push/calls', handle: keepCall },
  ],
  controls: {
    sendPush,
    pushDevices: (world, { userId }: { userId: string }) => devicesOf(world, userId).length,
    pushCalls: (world) => (inbox(world).pushCalls ?? []) as { name: string; key?: string; value?: string }[],
  },
} satisfies Feature;
