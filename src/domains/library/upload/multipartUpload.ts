/*
 * Wraps the two mutations that open and close a multipart upload to the library. Creating one
 * returns the service's record with the ids that the later steps need; completing one sends back
 * the list of parts that arrived. The hooks bind both functions to the current Apollo client, so
 * the upload code can call them outside a component.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { requireReply, type UploadCompletion } from '#/core/upload';
import { InteractionSource } from '#/foundation/analytics';
import type { StemType } from '#/identity/schema.generated';
import {
  CompleteMultipartUploadMutation as CompleteLibraryMultipartUploadMutationDefinition,
  CreateAssetMultipartUploadMutation as CreateLibraryAssetMultipartUploadMutationDefinition,
} from './multipartUpload.generated';

type Registration = {
  fileName: string;
  shouldMasterAutomatically?: boolean;
  folderId?: string;
  interactionSource?: string;
  stemTypes?: StemType[];
};

async function createLibraryMultipartUpload(
  client: ApolloClient,
  { fileName, shouldMasterAutomatically = false, folderId, interactionSource, stemTypes }: Registration,
) {
  // The fallback for interactionSource uses || and not ??, so an empty string is replaced as well
  // as a missing value. Mastering is off unless asked for.
  const input = {
    fileName,
    isMaster: shouldMasterAutomatically,
    folderId,
    interactionSource: interactionSource || InteractionSource.NewActionUpload,
    stems: stemTypes,
  };
  const { data } = await client.mutate({
    mutation: CreateLibraryAssetMultipartUploadMutationDefinition,
    variables: { input },
  });
  // A reply can arrive without the payload and without an error. Throwing here lets callers read
  // the ids unchecked and treat the case like any failed registration.
  if (!data?.createAssetMultipartUpload) {
    throw new Error('Received undefined data from createLibraryMultipartUpload mutation');
  }
  return data.createAssetMultipartUpload;
}

const completeLibraryMultipartUpload = (
  client: ApolloClient,
  { fileId, uploadId, parts }: UploadCompletion,
) =>
  requireReply('Error while completing upload', fileId, async () => {
    // The listed parts and the mutation's input spell their fields differently: { PartNumber: 1,
    // ETag: 'tag' } becomes { partNumber: 1, eTag: 'tag' }.
    const input = {
      uploadId,
      parts: parts.map((part) => ({ partNumber: part.PartNumber, eTag: part.ETag })),
    };
    const { data } = await client.mutate({
      mutation: CompleteLibraryMultipartUploadMutationDefinition,
      variables: { input },
    });
    return data?.completeMultipartUpload;
  });

export function useCreateLibraryMultipartUpload() {
  const client = useApolloClient();
  return {
    createLibraryMultipartUpload: (input: Registration) => createLibraryMultipartUpload(client, input),
  };
}

export function useCompleteLibraryMultipartUpload() {
  const client = useApolloClient();
  return {
    completeLibraryMultipartUpload: (input: UploadCompletion) =>
      completeLibraryMultipartUpload(client, input),
  };
}
