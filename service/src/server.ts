import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { appRoute } from './app';
import { bindControls, controlRoute } from './controls';
import { features as allFeatures } from './features';
import { graphqlRoute, serveSubscriptions } from './graphql';
import type { Feature } from './kit/feature';
import { clearFolder, holdFolder } from './kit/dataFolder';
import { createRouter, namesThisMachine } from './kit/router';
import { serveSockets } from './kit/sockets';
import { StartError } from './kit/startError';
import { World } from './kit/world';

type Options = {
  dataDir: string;
  /** Begins with new demonstration data. */
  reset?: boolean;
  port?: number;
  webappPort?: number;
  webDir?: string;
};
export type Service = Awaited<ReturnType<typeof startService>>;

const features: readonly Feature[] = allFeatures;

async function listen(server: Server, port: number) {
  try {
    await once(server.listen(port, '127.0.0.1'), 'listening');
  } catch (error) {
    const reason = (error as NodeJS.ErrnoException).code === 'EADDRINUSE' ? 'is taken' : "can't be used";
    throw new StartError(`Port ${port} ${reason}; stop what uses it, or choose another with PORT.`);
  }
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

function stop(server: Server) {
  const closed = new Promise((resolve) => server.close(resolve));
  server.closeAllConnections();
  return closed;
}

async function serve({ dataDir, port = 0, webappPort = 0, webDir }: Options) {
  const world = new World(dataDir);
  const routes = [graphqlRoute, controlRoute, ...features.flatMap((feature) => feature.routes ?? [])];
  // An upload of 500 MB may take longer than the five minutes that Node allows a request. Its head comes at once.
  const server = createServer(
    { requestTimeout: 0, headersTimeout: 60_000 },
    createRouter(world, webDir ? [...routes, appRoute(webDir)] : routes),
  );
  server.on('upgrade', (request, socket) => namesThisMachine(request) || socket.destroy());
  const webapp = createServer(
    createRouter(
      world,
      features.flatMap((feature) => feature.webappRoutes ?? []),
    ),
  );
  const socketRoutes = features.flatMap((feature) => feature.sockets ?? []);
  serveSubscriptions(world, server, serveSockets(world, socketRoutes));

  world.origin = await listen(server, port);
  world.webappOrigin = await listen(webapp, webappPort).catch(async (error: unknown) => {
    await stop(server);
    throw error;
  });
  features.forEach((feature) => feature.resume?.(world));

  return {
    url: world.origin,
    webappUrl: world.webappOrigin,
    control: bindControls(world),
    async close() {
      world.events.emit('dropSockets');
      await Promise.all([stop(server), stop(webapp)]);
      await world.close();
    },
  };
}

export async function startService(options: Options) {
  const letGo = await holdFolder(options.dataDir);
  try {
    if (options.reset) clearFolder(options.dataDir);
    const service = await serve(options);
    return { ...service, close: () => service.close().finally(letGo) };
  } catch (error) {
    await letGo();
    throw error;
  }
}
