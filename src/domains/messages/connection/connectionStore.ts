import type { ApolloClient } from '@apollo/client';
import { createGrowingWait } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { createStore, getUserSignal } from '#/foundation/store';
import type { UserProfile } from '#/identity';
import type { ChatClient } from '../client/types';
import { loadChatCode } from './loadChatCode';

const MAX_RETRIES = 5;

/** By the number of pauses before. */
export const pauseMsAfter = createGrowingWait(2000, 15_000);

export const [connectionStore, useConnectionStore] = createStore('chatConnectionStore', {
  chatClient: undefined as ChatClient | undefined,
  isConnecting: false,
  hasFailed: false,
  failureCount: 0,
  /** The attempts granted after the first ones, one for each pause. */
  laterAttempts: 0,
});

type Counts = { failureCount: number; laterAttempts: number };

/** Until then, attempts follow each other at once. */
export const needsPause = ({ failureCount, laterAttempts }: Counts) =>
  failureCount > MAX_RETRIES + laterAttempts;

export const grantAttempt = () =>
  connectionStore.set('grantAttempt', ({ laterAttempts }) => ({ laterAttempts: laterAttempts + 1 }));

async function attempt(graphql: ApolloClient, profile: UserProfile) {
  const signal = getUserSignal();
  log.debug('Chat Client - Connecting');
  connectionStore.set('connecting', { isConnecting: true, hasFailed: false });
  try {
    const { connectChatUser } = await loadChatCode();
    const chatClient = await connectChatUser(graphql, profile, signal);
    if (signal.aborted) return;
    connectionStore.set('connected', { chatClient, isConnecting: false });
    // The screens stay until the sign-out is done, and a disconnected client throws at them.
    signal.addEventListener('abort', () => connectionStore.set('ended', { chatClient: undefined }));
    log.debug('Chat Client - Connected');
  } catch (error) {
    if (signal.aborted) return;
    log.error('Failed to get chat client', EventIds.ChatClientConnectFailed, error);
    connectionStore.set('failed', ({ failureCount }) => ({
      isConnecting: false,
      hasFailed: true,
      failureCount: failureCount + 1,
    }));
  }
}

export async function connectUser(graphql: ApolloClient, profile: UserProfile | null | undefined) {
  const { chatClient, isConnecting, ...counts } = connectionStore.getState();
  if (!profile) {
    log.error('Cannot connect without authentication', EventIds.ChatClientNotAuthenticated);
    connectionStore.set('refused', { hasFailed: true });
  } else if (chatClient)
    log.debug('Cannot connect because already connected - Please call `disconnectUser` first');
  else if (isConnecting) log.debug('Already loading chat client - Please wait for it');
  else if (needsPause(counts))
    log.error('Stop trying to retry after "max-retries" errors', EventIds.ChatClientMaxRetryReachedFailed, {
      MAX_RETRIES,
    });
  else await attempt(graphql, profile);
}

export async function disconnectUser() {
  const { chatClient } = connectionStore.getState();
  if (!chatClient) return log.debug('Cannot disconnect because we are not connected');
  log.debug('Chat Client - Disconnecting');
  // First, or the emptied screens would ask the disconnected client for what to show instead.
  connectionStore.set('disconnected', { chatClient: undefined });
  await chatClient.disconnectUser();
  log.debug('Chat Client - Disconnected');
}
