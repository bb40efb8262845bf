import type { CreateAssetMultipartUploadInput } from '../schema.generated';
import type { Member } from './member';

export const Register = `mutation ($input: CreateAssetMultipartUploadInput!) {
  createAssetMultipartUpload(input: $input) { assetId uploadId pendingItemId } }`;
export const ListParts =
  'query ($uploadId: ID!) { listUploadParts(uploadId: $uploadId) { parts { Size ETag } } }';
export const Complete = `mutation ($uploadId: ID!, $eTag: String!) {
  completeMultipartUpload(input: { uploadId: $uploadId, parts: [{ partNumber: 1, eTag: $eTag }] }) { uploadId } }`;
export const Discard = 'mutation ($ids: [ID!]) { discardLibraryPendingItems(ids: $ids) }';
const Prepare = `query ($uploadId: ID!) {
  prepareUploadPart(input: { number: 1, uploadId: $uploadId }) { uploadUrl headers { authorization amzDate } } }`;

type Wishes = Partial<CreateAssetMultipartUploadInput>;

/** Gives the function that sends the bytes. */
export async function preparePut(member: Member, uploadId: string) {
  const { uploadUrl, headers } = (await member.ask(Prepare, { uploadId })).prepareUploadPart;
  const signed = { 'Content-Type': ' ', authorization: headers.authorization, 'x-amz-date': headers.amzDate };
  return (bytes: Uint8Array, changed?: Record<string, string>) =>
    fetch(uploadUrl!, { method: 'PUT', headers: { ...signed, ...changed }, body: new Uint8Array(bytes) });
}

export async function beginUpload(member: Member, wishes: Wishes = {}) {
  const ids = (await member.ask(Register, { input: { fileName: 'Take.wav', ...wishes } }))
    .createAssetMultipartUpload;
  return { ...ids, put: await preparePut(member, ids.uploadId) };
}

/** Gives the id that the item will have. */
export async function upload(member: Member, bytes: Uint8Array, wishes?: Wishes) {
  const { assetId, uploadId, put } = await beginUpload(member, wishes);
  await put(bytes);
  const { parts } = (await member.ask(ListParts, { uploadId })).listUploadParts;
  await member.ask(Complete, { uploadId, eTag: parts![0]!.ETag });
  return assetId;
}
