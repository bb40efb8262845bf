import type { IncomingMessage, ServerResponse } from 'node:http';
import { answerTransportFault, takeFault } from './faults';
import type { Route } from './feature';
import { HttpError, send } from './http';
import { receive, type ReceivedRequest } from './inbox';
import type { World } from './world';

/** These keep their own books, or none. */
const UnlistedRoutes = new Set(['graphql', 'control', 'app']);

export const isLoopback = (address: string) =>
  URL.canParse(address) && ['localhost', '127.0.0.1'].includes(new URL(address).hostname);

/** The development server and the web application are other origins on this machine. */
function allowLocalOrigins({ headers }: IncomingMessage, response: ServerResponse) {
  if (!headers.origin || !isLoopback(headers.origin)) return;
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Allow-Origin', headers.origin);
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  response.setHeader('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Expose-Headers', '*');
}

function paramsOf({ path }: Route, pathname: string) {
  if (typeof path === 'string') return path === pathname ? {} : undefined;
  const match = path.exec(pathname);
  return match ? { ...match.groups } : undefined;
}

async function dispatch(world: World, routes: Route[], request: IncomingMessage, response: ServerResponse) {
  const url = new URL(`http://${request.headers.host}${request.url}`);
  const route = routes.find(
    (candidate) => candidate.method === request.method && paramsOf(candidate, url.pathname),
  );
  if (!route) throw new HttpError(404, 'Nothing lives at this address.');

  if (!UnlistedRoutes.has(route.name)) {
    const entry: ReceivedRequest = { name: route.name, url: url.href, headers: request.headers };
    receive(world, 'requests', entry);
  }
  if (answerTransportFault(response, await takeFault(world, route.name))) return;
  await route.handle({ world, request, response, url, params: paramsOf(route, url.pathname)! });
  if (route.method !== 'GET' && route.name !== 'graphql') world.save();
}

export const createRouter =
  (world: World, routes: Route[]) => (request: IncomingMessage, response: ServerResponse) => {
    allowLocalOrigins(request, response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    dispatch(world, routes, request, response).catch((error: unknown) => {
      // A player that seeks and an upload that is cancelled both just hang up.
      // A request that a failed pipeline has destroyed has no socket any more.
      if (response.headersSent || !request.socket || request.socket.destroyed) return void response.destroy();
      if (error instanceof HttpError) return send(response, error.status, 'text/plain', error.message);
      console.error(error);
      send(response, 500, 'text/plain', 'The service failed.');
    });
  };
