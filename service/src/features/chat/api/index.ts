import { breakConnection } from '../../../kit/faults';
import type { Exchange, Route, SocketRoute } from '../../../kit/feature';
import { HttpError, readJson, sendJson } from '../../../kit/http';
import type { World } from '../../../kit/world';
import { acceptSocket } from '../connections';
import { userIdOfChatToken } from '../tokens';
import { channelEndpoints } from './channelEndpoints';
import type { Call, Endpoint } from './endpoint';
import { messageEndpoints } from './messageEndpoints';

/** A client pings more often than this, even from a hidden tab. */
const SilenceMs = 150_000;

/** Room for the longest message with all its attachments. */
const MaxPayloadBytes = 500_000;

const endpoints = [...channelEndpoints, ...messageEndpoints].map((endpoint) => ({
  ...endpoint,
  pattern: new RegExp(`^/chat${endpoint.path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`),
}));

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new HttpError(400, 'The address is malformed.');
  }
}

function run(world: World, endpoint: Endpoint, token: unknown, groups: Call['params'], payload: object) {
  const userId = userIdOfChatToken(world, token);
  if (!userId) throw new HttpError(401, 'The chat token is not valid.');
  const params = Object.fromEntries(Object.entries(groups).map(([name, text = '']) => [name, decode(text)]));
  return endpoint.answer({ world, userId, params, payload } as Call<never>);
}

/** The same interface without HTTP, for the controls and for tests in this process. */
export function findEndpoint(method: string, path: string) {
  const endpoint = endpoints.find((each) => each.method === method && each.pattern.test(`/chat${path}`));
  if (!endpoint) throw new HttpError(404, 'Nothing lives at this address.');
  const groups = { ...endpoint.pattern.exec(`/chat${path}`)?.groups };
  return {
    name: endpoint.name,
    call: (world: World, token: string, payload: object) => run(world, endpoint, token, groups, payload),
  };
}

async function readPayload({ request, url }: Exchange): Promise<object> {
  if (request.method === 'POST') return (await readJson<object | null>(request, MaxPayloadBytes)) ?? {};
  try {
    return JSON.parse(url.searchParams.get('payload') ?? '{}') ?? {};
  } catch {
    throw new HttpError(400, 'The payload is not JSON.');
  }
}

export const chatRoutes = endpoints.map((endpoint): Route => ({
  name: endpoint.name,
  method: endpoint.method,
  path: endpoint.pattern,
  changesNothing: endpoint.changesNothing,
  async handle(exchange) {
    const { world, request, response, params, losesAnswer } = exchange;
    const answer = run(world, endpoint, request.headers.authorization, params, await readPayload(exchange));
    if (losesAnswer) breakConnection(response);
    else sendJson(response, answer);
  },
}));

export const chatSocket: SocketRoute = {
  path: '/chat/connect',
  handle(world, socket) {
    const close = () => socket.terminate();
    const silence = setTimeout(close, SilenceMs).unref();
    const connection = acceptSocket(world, {
      send(event) {
        const text = JSON.stringify(event);
        world.tellWhenSaved(() => socket.send(text));
      },
      close,
    });
    socket.on('message', (data: Buffer) => {
      silence.refresh();
      try {
        connection.receive(JSON.parse(data.toString()));
      } catch {
        close();
      }
    });
    socket.on('close', () => {
      clearTimeout(silence);
      connection.end();
    });
  },
};
