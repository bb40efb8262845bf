/*
 * Asks the service for an address to send a file to, and for the list of parts that have arrived.
 * Both queries go through `requireReply`, so a caller gets either a usable reply or a thrown
 * error. Both use `no-cache`, so an answer is neither read from Apollo's cache nor left in it.
 */
import { type ApolloClient, CombinedGraphQLErrors } from '@apollo/client';
import { EventIds, log } from '#/foundation/logging';
import {
  ListUploadPartsQuery as ListUploadPartsQueryDefinition,
  PrepareUploadPartQuery as PrepareUploadPartQueryDefinition,
} from './multipartSteps.generated';

type Upload = { fileId: string; uploadId: string };
export type UploadCompletion = Upload & { parts: { PartNumber: number; ETag: string }[] };

/** The storage holds nothing of the file. */
export class InvalidPartsError extends Error {}

/** A refusal and an empty reply get the step's own words. A failed connection keeps the platform's. */
export async function requireReply<Reply>(
  message: string,
  fileId: string,
  ask: () => Promise<Reply | null | undefined>,
) {
  // The file's id and the service's errors travel on the error object itself; after an empty reply
  // `graphQLErrors` is undefined.
  const failure = (graphQLErrors?: unknown) => Object.assign(new Error(message), { fileId, graphQLErrors });
  const reply = await ask().catch((error: unknown) => {
    throw CombinedGraphQLErrors.is(error) ? failure(error.errors) : error;
  });
  // Any falsy reply counts as empty, so a `Reply` type for which 0 or '' is valid would not work
  // here.
  if (!reply) throw failure();
  return reply;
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
    // A part without an address is turned into an empty reply, which makes `requireReply` throw.
    return part?.uploadUrl ? { uploadUrl: part.uploadUrl, headers: part.headers } : undefined;
  });

export async function fetchListUploadParts(client: ApolloClient, { fileId, uploadId }: Upload) {
  const { listUploadParts } = await requireReply('Error while getting upload parts', fileId, async () => {
    const variables = { uploadId };
    return (await client.query({ query: ListUploadPartsQueryDefinition, variables, fetchPolicy: 'no-cache' }))
      .data;
  });
  const parts = listUploadParts?.parts;
  // Only the first part is checked, as the file goes in one. A missing list, an empty list and a
  // first part of size 0 are all refused.
  if (!parts?.[0] || parts[0].Size <= 0) {
    throw new InvalidPartsError('Error while getting upload parts - Invalid parts received');
  }
  log.debug(`Upload > ${fileId} - Upload parts data`, EventIds.LibraryUploadTraces, { parts });
  return parts;
}
