import { useApolloClient } from '@apollo/client/react';
import { EventIds } from '#/foundation/logging';
import { runMutation, useIsMutationRunning, useLoadAccountInformation } from '#/identity';
import { LibraryPendingItemsQuery } from '../../pending';
import { SubmitMasterPurchaseWithCreditsMutation as SubmitMasterPurchaseWithCreditsDefinition } from './format.generated';

const key = 'createNewMaster';

export function useCreateNewMaster() {
  const client = useApolloClient();
  const account = useLoadAccountInformation();

  const createNewMaster = ({ masterFormatToken }: { masterFormatToken: string }) =>
    runMutation({
      key,
      async run() {
        const { data } = await client.mutate({
          mutation: SubmitMasterPurchaseWithCreditsDefinition,
          variables: { token: masterFormatToken },
          refetchQueries: [LibraryPendingItemsQuery],
        });
        if (!data?.submitMasterPurchaseWithCredits) throw new Error('The service declined the master');
        void account.refetch();
      },
      failure: {
        toast: 'Failed to create master',
        log: { message: 'Error while creating new master', eventId: EventIds.CreateNewMasterFailed },
      },
    });

  return { isLoading: useIsMutationRunning(key), createNewMaster };
}
