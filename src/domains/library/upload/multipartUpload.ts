import { type ApolloClient, CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { InteractionSource } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import type { StemType } from '#/identity/schema.generated';
import {
  CompleteMultipartUploadMutation as CompleteLibraryMultipartUploadMutationDefinition,
  CreateAssetMultipartUploadMutation as CreateLibraryAssetMultipartUploadMutationDefinition,
  ListUploadPartsQuery as ListUploadPartsQueryDefinition,
  PrepareUploadPartQuery as PrepareUploadPartQueryDefinition,
} from './multipartUpload.generated';

type Registration = {
  fileName: string;
  shouldMasterAutomatically?: boolean;
  folderId?: string;
  interactionSource?: string;
  stemTypes?: StemType[];
};

type Upload = { fileId: string; uploadId: string };
type Part = { PartNumber: number; ETag: string };
type Completion = Upload & { parts: Part[] };

/** The storage holds nothing of the file. */
export class InvalidPartsError extends Error {}

/** A refusal and an empty reply get the step's own words. A failed connection keeps the platform's. */
async function requireReply<Reply>(
  message: string,
  fileId: string,
  ask: () => Promise<Reply | null | undefined>,
) {
  const failure = (errors?: unknown) => Object.assign(new Error(message), { fileId, errors });
  const reply = await ask().catch((error: unknown) => {
    throw CombinedGraphQLErrors.is(error) ? failure(error.errors) : error;
  });
  if (!reply) throw failure();
  return reply;
}

async function createLibraryMultipartUpload(
  client: ApolloClient,
  { fileName, shouldMasterAutomatically = false, folderId, interactionSource, stemTypes }: Registration,
) {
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
  if (!data?.createAssetMultipartUpload) {
    throw new Error('Received undefined data from createLibraryMultipartUpload mutation');
  }
  return data.createAssetMultipartUpload;
}

/** The whole file goes as part 1. */
export const prepareUploadPart = (client: ApolloClient, { fileId, uploadId }: Upload) =>
  requireReply('Error while preparing part', fileId, async () => {
    const { data } = await client.query({
      query: PrepareUploadPartQueryDefinition,
      variables: { input: { number: 1, uploadId } },
      fetchPolicy: 'no-cache',
    });
    const part = data?.prepareUploadPart;
    return part?.uploadUrl ? { uploadUrl: part.uploadUrl, headers: part.headers } : undefined;
  });

export async function fetchListUploadParts(client: ApolloClient, { fileId, uploadId }: Upload) {
  const { listUploadParts } = await requireReply('Error while getting upload parts', fileId, async () => {
    const variables = { uploadId };
    return (await client.query({ query: ListUploadPartsQueryDefinition, variables, fetchPolicy: 'no-cache' }))
      .data;
  });
  const parts = listUploadParts?.parts;
  if (!parts?.[0] || parts[0].Size <= 0) {
    throw new InvalidPartsError('Error while getting upload parts - Invalid parts received');
  }
  log.debug(`Upload > ${fileId} - Upload parts data`, EventIds.LibraryUploadTraces, { parts });
  return parts;
}

const completeLibraryMultipartUpload = (client: ApolloClient, { fileId, uploadId, parts }: Completion) =>
  requireReply('Error while completing upload', fileId, async () => {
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
    completeLibraryMultipartUpload: (input: Completion) => completeLibraryMultipartUpload(client, input),
  };
}
