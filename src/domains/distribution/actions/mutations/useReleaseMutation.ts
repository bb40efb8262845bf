import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { refreshReleaseLists } from '#/core/releaseDrafts';
import { GeneralFailure } from '#/designsystem';
import { DistributionErrors } from '../../errors';
import { outdateRunningLoads } from '../../releaseList/pages';

/** Gives the function that sends the mutation. The release in its answer updates the rows through the cache. */
export function useReleaseMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
) {
  const client = useApolloClient();
  return async (variables: Variables) => {
    const { data } = await client.mutate({ mutation, variables }).catch((error: unknown) => {
      // The row offered what the backend refuses, so it may have changed on another device.
      if (DistributionErrors.getFirstProblemDetailsError(error)) refreshReleaseLists();
      throw error;
    });
    if (!data) throw new Error('Empty data returned');
    outdateRunningLoads();
    // Its rows say whether a release has a link, which a pause takes away.
    client.cache.evict({ fieldName: 'trendsTopReleasesEnhanced' });
    return data as Data;
  };
}

/** The words for a failure: those of the first problem type in the table that it has. */
export const toastFor = (error: unknown, refusals: Record<string, string>) =>
  Object.entries(refusals).find(([type]) => DistributionErrors.isProblemDetailsError(error, type))?.[1] ??
  GeneralFailure;
