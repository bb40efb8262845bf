import { localDeployment } from '../../deployment';
import { HttpError } from '../../kit/http';
import { isLoopback } from '../../kit/router';
import type { World } from '../../kit/world';

const CallbackPage = '/auth-callback.html';

const isOwnRedirect = (uri: string) =>
  uri === 'tavro://auth-callback' ||
  (uri.endsWith(CallbackPage) && isLoopback(uri.slice(0, -CallbackPage.length)));

export const isKnownClient = (world: World, clientId: string | null) =>
  Object.values(localDeployment(world.origin, world.webappOrigin).environments).some(
    (values) => values.fusionAuthClientId === clientId,
  );

/** Who asks and where the answer is to go. An unknown address is never redirected to, not even with an error. */
export function readClient(world: World, query: URLSearchParams, redirectParameter: string) {
  const clientId = query.get('client_id') ?? '';
  const redirectUri = query.get(redirectParameter) ?? '';
  if (!isKnownClient(world, clientId)) throw new HttpError(400, 'Unknown client.');
  if (!isOwnRedirect(redirectUri)) throw new HttpError(400, 'Unknown redirect address.');
  return { clientId, redirectUri };
}
