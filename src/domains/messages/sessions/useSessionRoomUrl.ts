/*
 * Asks the server for a session room's url, either a new one for the member or one for a given
 * channel. Both requests go through roomUrlFrom, which turns an empty answer into a failure.
 */
import { useApolloClient } from '@apollo/client/react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { CreateSessionUrlMutation, SessionUrlQuery } from './sessions.generated';

async function roomUrlFrom(request: Promise<string | null | undefined>) {
  try {
    const url = await request;
    // Thrown inside the try, so an empty answer is logged and shown just like a failed request.
    if (!url) throw new Error('No room URL returned from BFF');
    return url;
  } catch (error) {
    log.error('Failed to create new session', EventIds.SessionCreateFailed, error);
    showFailure('An error occurred when initiating your session.');
    // Thrown again so that a caller cannot take the failure for a url.
    throw error;
  }
}

/** When one of them rejects, the member has been told: a caller only stops waiting. */
export function useSessionRoomUrl() {
  const client = useApolloClient();
  return {
    // Skips the cache, which could otherwise answer with the url of an earlier session.
    createNewSessionUrl: () =>
      roomUrlFrom(
        client
          .query({ query: SessionUrlQuery, fetchPolicy: 'network-only' })
          .then(({ data }) => data?.sessionUrl),
      ),
    startMessagesSession: (channelId: string) =>
      roomUrlFrom(
        client
          .mutate({ mutation: CreateSessionUrlMutation, variables: { channelId } })
          .then(({ data }) => data?.createSessionUrl),
      ),
  };
}
