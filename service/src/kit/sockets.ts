import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { SocketRoute } from './feature';
import type { World } from './world';

/** Gives the handler of an upgrade to one of the features' sockets. The `dropSockets` event breaks them all. */
export function serveSockets(world: World, routes: SocketRoute[]) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 100_000 });
  world.events.on('dropSockets', () => sockets.clients.forEach((client) => client.terminate()));

  return (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    const route = routes.find(({ path }) => path === request.url?.split('?')[0]);
    if (!route) return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (client) => {
      client.on('error', () => client.terminate());
      route.handle(world, client);
    });
  };
}
