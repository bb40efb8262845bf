import { useApolloClient } from '@apollo/client/react';
import { GeneralFailure } from '#/designsystem';
import { runMutation, useIsMutationRunning } from '#/identity';
import type { StemType } from '#/identity/schema.generated';
import { LibraryPendingItemsQuery } from '../../pending';
import { useCloseModal } from '../useCloseModal';
import { CreateStemsMutation } from './stems.generated';

const key = 'createStems';

export function useCreateStems() {
  const client = useApolloClient();
  const closeModal = useCloseModal();

  async function createStemsFromLibraryItem(input: { audioId: string; stems: StemType[] }) {
    const isAccepted = await runMutation({
      key,
      run: () =>
        client.mutate({
          mutation: CreateStemsMutation,
          variables: { input },
          refetchQueries: [LibraryPendingItemsQuery],
        }),
      successToast: 'Your stems will start shortly.',
      failure: { toast: GeneralFailure },
    });
    if (isAccepted) closeModal();
  }
  return { createStemsFromLibraryItem, isLoading: useIsMutationRunning(key) };
}
