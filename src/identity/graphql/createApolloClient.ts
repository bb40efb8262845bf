import { ApolloClient, ApolloLink, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { OperationTypeNode } from 'graphql';
import { EventIds, log } from '#/foundation/logging';
import { AppCache } from './cache/AppCache';
import { endWithUser } from './links/endWithUser';
import { getAuthorizationSetter, getContextSetter, type HeaderSources } from './links/headers';
import { getErrorHandler, getLoggerLink } from './links/logging';
import { renewRefusedToken } from './links/renewRefusedToken';
import { createRetryLink } from './links/retry';
import { createSocket } from './links/socket';

type Options = HeaderSources & {
  uris: { http: string; ws: string };
  getAccessToken: (refused?: string) => Promise<string | null>;
  getUserSignal: () => AbortSignal;
};

export function createApolloClient({ uris, getAccessToken, getUserSignal, ...headerSources }: Options) {
  const logger = log.getInstance('ApolloClient');
  const socket = createSocket(uris.ws, getAccessToken, logger);

  // The retries lie behind the headers, so that the backend knows them by their one correlation id.
  // The token is fetched for each attempt, since its renewal can get lost like any request.
  const link = ApolloLink.from([
    new ErrorLink(getErrorHandler(logger)),
    getLoggerLink(logger),
    new SetContextLink(getContextSetter({ ...headerSources, logger })),
    ApolloLink.split(
      ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
      new GraphQLWsLink(socket),
      ApolloLink.from([
        endWithUser(getUserSignal),
        createRetryLink(),
        renewRefusedToken(getAccessToken),
        new SetContextLink(getAuthorizationSetter(headerSources)),
        new HttpLink({ uri: uris.http }),
      ]),
    ),
  ]);

  async function closeSocket() {
    try {
      await socket.dispose();
    } catch {
      // It was still connecting, and that has failed: as closed as it can be.
      logger.debug('WebSocket - Closed', EventIds.ApolloWebSocketClosed);
    }
  }

  return Object.assign(new ApolloClient({ link, cache: new AppCache() }), {
    closeSocket,
  });
}
