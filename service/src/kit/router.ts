import type { IncomingMessage, ServerResponse } from 'node:http';
import { answerTransportFault, takeFault } from './faults';
import type { Route } from './feature';
import { HttpError, send } from './http';
import { receive, type ReceivedRequest } from './inbox';
import { settings } from './settings';
import type { World } from './world';

/** These keep their own books, or none. */
const UnlistedRoutes = new Set(['graphql', 'control', 'app']);

export const isLoopback = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

/** A stranger's host name can be made to point here. Its pages would then count as the service's own. */
export const namesThisMachine = ({ headers }: IncomingMessage) => isLoopback(`http://${headers.host}`);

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

/** Whatever the route answers, nothing of it leaves before the state that it tells of is on disk. */
function holdAnswerUntilSaved(world: World, response: ServerResponse, mayChange: boolean) {
  const end = response.end.bind(response) as (...rest: unknown[]) => void;
  response.end = (...rest: unknown[]) => {
    (mayChange ? world.saved() : world.file.settled()).then(
      () => end(...rest),
      (error: Error) => {
        console.error('The data could not be saved.', error);
        response.destroy(error);
      },
    );
    return response;
  };
}

/** A time limit for the whole request would cut off a large upload on a slow line. */
function endWhenSilent(world: World, request: IncomingMessage, response: ServerResponse) {
  response.setTimeout(settings(world).silenceSeconds * 1000, () => request.complete || request.destroy());
}

/** Only what somebody has sent, a query or a body, can be nested so deeply. */
const isTooDeep = (error: unknown) => error instanceof RangeError && error.message.includes('call stack');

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
  const fault = await takeFault(world, route.name);
  if (answerTransportFault(response, fault)) return;
  holdAnswerUntilSaved(world, response, route.method !== 'GET' && !route.changesNothing);
  const params = paramsOf(route, url.pathname)!;
  await route.handle({ world, request, response, url, params, losesAnswer: fault?.loseAnswer });
}

export const createRouter =
  (world: World, routes: Route[]) => (request: IncomingMessage, response: ServerResponse) => {
    if (!namesThisMachine(request)) return send(response, 421, 'text/plain', 'Ask for localhost.');
    endWhenSilent(world, request, response);
    allowLocalOrigins(request, response);
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    dispatch(world, routes, request, response).catch((reason: unknown) => {
      const error = isTooDeep(reason) ? new HttpError(400, 'The body is nested too deeply.') : reason;
      // A player that seeks and an upload that is cancelled both just hang up.
      // A request that a failed pipeline has destroyed has no socket any more.
      if (response.headersSent || !request.socket || request.socket.destroyed) return void response.destroy();
      if (error instanceof HttpError) return send(response, error.status, 'text/plain', error.message);
      console.error(error);
      send(response, 500, 'text/plain', 'The service failed.');
    });
  };
