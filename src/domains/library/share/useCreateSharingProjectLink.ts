import { useApolloClient } from '@apollo/client/react';
import { CreateSharingProjectLinkMutation as CreateSharingProjectLinkDefinition } from './share.generated';

/** Holds no state: every row of a list has one, and none should redraw for it. */
export function useCreateSharingProjectLink() {
  const client = useApolloClient();
  const getLink = (track: { assetId: string; assetName: string }) =>
    client.mutate({
      mutation: CreateSharingProjectLinkDefinition,
      variables: { ...track, canDownload: true },
    });
  return { getLink };
}
