import { CloseCode, createClient, type Client } from 'graphql-ws/client';
import { delayPromise } from '#/foundation/async';
import { appEvents } from '#/foundation/events';
import { EventIds, type Logger } from '#/foundation/logging';
import { waitBeforeRetry } from './retry';

const Reconnected = 'graphql.socket.reconnected';
const PingEveryMs = 30_000;
const PongWithinMs = 10_000;

declare module '#/foundation/events' {
  interface EventPayloads {
    [Reconnected]: [];
  }
}

/**
 * Events sent while the socket was down are lost, so whoever subscribes refetches on this.
 * Gives the function that stops listening, ready to be returned from an effect.
 */
export const onSocketReconnected = (listener: () => void) => appEvents.on(Reconnected, listener);

/** Opens with the first subscription, and keeps trying for as long as there is one. */
export function createSocket(
  url: string,
  getAccessToken: (refused?: string) => Promise<string | null>,
  logger: Logger,
) {
  let authToken: string | null | void;
  let refused: string | undefined;
  let pongDeadline: ReturnType<typeof setTimeout> | undefined;

  const socket: Client = createClient({
    url,
    retryAttempts: Infinity,
    shouldRetry: () => true,
    retryWait: (retries) => delayPromise(waitBeforeRetry(retries)),
    keepAlive: PingEveryMs,
    // A failure here would end the subscriptions for good; a broken connection is tried again.
    connectionParams: async () => ({
      authToken: (authToken = await getAccessToken(refused).catch(() => socket.terminate())),
    }),
    on: {
      connecting: () => logger.debug('WebSocket - Connecting', EventIds.ApolloWebSocketConnecting),
      opened: () => logger.debug('WebSocket - Opened', EventIds.ApolloWebSocketOpened),
      connected: (_, __, wasRetry) => wasRetry && appEvents.emit(Reconnected),
      // A phone that changes its network isn't told that the old connection is dead.
      ping(received) {
        if (!received) pongDeadline = setTimeout(() => socket.terminate(), PongWithinMs);
      },
      pong: (received) => received && clearTimeout(pongDeadline),
      closed(event) {
        refused =
          (event as CloseEvent).code === Number(CloseCode.Forbidden) ? (authToken ?? undefined) : undefined;
        clearTimeout(pongDeadline);
        logger.debug('WebSocket - Closed', EventIds.ApolloWebSocketClosed);
      },
    },
  });
  return socket;
}
