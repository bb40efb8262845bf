/*
 * Gives a function that creates a release draft through the Apollo client in context. It keeps no
 * loading or error state, so the caller has to await the promise and handle its rejection.
 */
import { useApolloClient } from '@apollo/client/react';
import type { CreateReleaseDraftInput } from '#/identity/schema.generated';
import { CreateReleaseDraftMutation as CreateReleaseDraftMutationDefinition } from './createReleaseDraft.generated';

export function useCreateReleaseDraftMutation() {
  const client = useApolloClient();

  /** Gives the new draft's id. */
  async function createReleaseDraft(input: CreateReleaseDraftInput) {
    const { data } = await client.mutate({
      mutation: CreateReleaseDraftMutationDefinition,
      variables: { input },
    });
    const id = data?.createReleaseDraft?.releaseDraftId;
    // An answer without an id is turned into a rejection, so a caller that gets a value can use it
    // as an id.
    if (!id) throw new Error('Failed to create new release - Empty data returned');
    return id;
  }
  return { createReleaseDraft };
}
