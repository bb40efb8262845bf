/*
 * Accepts or declines a connection request and records the outcome in Apollo's cache. respond
 * looks up the chosen answer in Answers, then hands its mutation, toasts and log entry to
 * runMutation. A successful answer is written over the cached connection state, so components that
 * watch that query follow without asking the service again.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { EventIds } from '#/foundation/logging';
import { runMutation, useIsMutationRunning } from '#/identity';
import { useOwnChannel } from '../openChannel';
import {
  AcceptInvitationMutation,
  DeclineInvitationMutation,
  NetworkConnectionStateQuery,
} from './connectionRequest.generated';
import { useConnectionState } from './useConnectionState';

export async function sendAcceptance(client: ApolloClient, userId: string) {
  const { data } = await client.mutate({ mutation: AcceptInvitationMutation, variables: { userId } });
  // A reply without the expected result counts as a failure. The caller sees a rejection, which in
  // respond also keeps the cache from being written.
  if (!data?.acceptInvitation) throw new Error('Invitation not accepted');
}

async function sendRefusal(client: ApolloClient, userId: string) {
  const { data } = await client.mutate({ mutation: DeclineInvitationMutation, variables: { userId } });
  if (!data?.declineInvitation) throw new Error('Invitation not declined');
}

/**
 * In each answer, state is the value written to the cache once the mutation has gone through.
 */
const Answers = {
  accept: {
    send: sendAcceptance,
    state: 'Connected',
    successToast: 'Connection request accepted',
    failureToast: 'Sorry, an error occurred accepting your connect request',
  },
  decline: {
    send: sendRefusal,
    state: 'Unconnected',
    successToast: 'Connection request declined',
    failureToast: 'Sorry, an error occurred declining your connect request',
  },
} as const;

/** Answers the request of the channel's other member, if one waits. Failures are told, not thrown. */
export function useRespondToInvitation({ skipQuery = false } = {}) {
  const client = useApolloClient();
  const userId = useOwnChannel().firstMember?.id ?? '';
  const { connectionState, loading } = useConnectionState({ userId, skipQuery });
  // One key for both answers: a request can't be accepted and declined at once.
  const key = `respondToInvitation:${userId}`;

  async function respond(answer: keyof typeof Answers) {
    // Only "Pending" means that a request waits for this member. In other states, or while the
    // state is still unknown, a press does nothing and shows no toast.
    if (connectionState !== 'Pending') return;
    const { send, state, successToast, failureToast } = Answers[answer];
    await runMutation({
      key,
      async run() {
        // Must finish before the write: a rejected mutation then leaves the cached state as it
        // was.
        await send(client, userId);
        const data = { networkConnectionState: state };
        client.writeQuery({ query: NetworkConnectionStateQuery, variables: { userId }, data });
      },
      successToast,
      failure: {
        toast: failureToast,
        log: { message: `Failed to ${answer} connect request`, eventId: EventIds.ConnectionRequestFailed },
      },
    });
  }

  return {
    // Takes no argument, so a button's press event can't be mistaken for the answer.
    acceptInvitation: () => respond('accept'),
    declineInvitation: () => respond('decline'),
    loading,
    isResponding: useIsMutationRunning(key),
  };
}
