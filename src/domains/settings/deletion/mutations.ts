import { useApolloClient } from '@apollo/client/react';
import { EventIds } from '#/foundation/logging';
import {
  RequestAccountDeletionMutation,
  RequestUserAccountDeletionMutation as RequestUserAccountDeletionIfEligibleMutation,
} from './deletion.generated';

export const DeletionRequestFailure = {
  toast:
    'Failed to request the account deletion. Please ensure you have internet connectivity and try again.',
  log: { message: 'Failed to request account deletion', eventId: EventIds.AccountDeletionFailed },
};

/** Has the deletion link mailed, if the account is eligible for one. */
export function useRequestUserAccountDeletionMutation() {
  const client = useApolloClient();
  async function requestUserAccountDeletionMutation() {
    const { data } = await client.mutate({ mutation: RequestUserAccountDeletionIfEligibleMutation });
    return { canUserBeDeletedWithoutZendeskTicket: data?.requestUserAccountDeletion.isEligible === true };
  }
  return { requestUserAccountDeletionMutation };
}

/** Hands the deletion to the support team. */
export function useRequestAccountMutation() {
  const client = useApolloClient();
  return { requestAccountMutation: () => client.mutate({ mutation: RequestAccountDeletionMutation }) };
}
