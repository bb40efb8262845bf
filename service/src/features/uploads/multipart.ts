/*
 * Plays the part of an object store for uploads that consist of a single part. `preparePart` signs
 * an address, `receivePart` checks the signature and stores the bytes, and `completeUpload`
 * compares the tag and closes the upload. They share `openUploads`, where an upload stays until it
 * is completed or its job is undone.
 */
import { randomUUID } from 'node:crypto';
import type { Asker, Exchange, Route } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { problem } from '../../kit/problems';
import { settings } from '../../kit/settings';
import { isSigned, sign } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';
import type { CompletedUploadPartInput, UploadPart } from '../../schema.generated';
import { receiveObject } from '../storage/receiveObject';

/** The application sends every file as one part, so that part is the object. */
type Upload = { id: string; ownerId: string; key: string; part?: UploadPart };

const openUploads = defineState('uploads', (): Record<string, Upload> => ({}));

const findUpload = (world: World, id: string) =>
  Object.values(openUploads(world)).find((upload) => upload.id === id);

export function openUpload({ world, userId }: Asker, key: string) {
  const id = randomUUID();
  openUploads(world)[id] = { id, ownerId: userId, key };
  return id;
}

export function closeUpload(world: World, id: string) {
  delete openUploads(world)[id];
}

export function ownUpload({ world, userId }: Asker, id: string) {
  const upload = findUpload(world, id);
  // An unknown id and another user's upload get the same answer, so the caller can't tell them
  // apart.
  if (upload?.ownerId !== userId) throw problem('UploadNotFound');
  return upload;
}

export function preparePart(world: World, { id }: Upload, partNumber: number) {
  if (partNumber !== 1) throw problem('InvalidPart');
  // Turns `2024-01-02T03:04:05.678Z` into `20240102T030405Z`.
  const amzDate = new Date().toISOString().replace(/[-:]|\.\d+/g, '');
  // The expiry goes into the address and also into the signed text, which `requireSignedHeaders`
  // must rebuild character for character.
  const expires = Date.now() + settings(world).addressLifeSeconds * 1000;
  return {
    uploadUrl: `${world.origin}/storage/uploads/${id}?partNumber=1&expires=${expires}`,
    headers: { amzDate, authorization: sign(world, `PUT ${id} ${expires} ${amzDate}`) },
  };
}

export function completeUpload(
  world: World,
  { id, part }: Upload,
  [named, ...others]: CompletedUploadPartInput[],
) {
  // The tag is compared with its quotation marks, as `receivePart` stored and sent it.
  if (!part || named?.partNumber !== 1 || named.eTag !== part.ETag || others.length > 0)
    throw problem('InvalidPart');
  // Closing makes completion a one-time act: a second attempt ends in `UploadNotFound`.
  closeUpload(world, id);
}

function requireSignedHeaders({ world, request: { headers }, url, params }: Exchange) {
  const expires = url.searchParams.get('expires');
  const signedText = `PUT ${params.id} ${expires} ${String(headers['x-amz-date'])}`;
  // The signature covers an empty content type, as an object store's does when none was announced.
  if (!isSigned(world, signedText, headers.authorization) || headers['content-type']?.trim())
    throw new HttpError(403, 'Wrong signature.');
  // The expiry is read as a time after the signature has matched, so it is the one that
  // `preparePart` wrote.
  if (Number(expires) < Date.now()) throw new HttpError(403, 'The address has expired.');
}

async function receivePart(exchange: Exchange) {
  const { world, response, params } = exchange;
  // The upload can be closed while its bytes are still coming in. `receiveObject` therefore gets
  // this check too, besides the call made before the transfer.
  const requireOpen = () => {
    const upload = findUpload(world, params.id!);
    if (!upload) throw new HttpError(404, 'No such upload.');
    return upload;
  };
  requireSignedHeaders(exchange);
  const upload = requireOpen();

  const { size, checksum } = await receiveObject(exchange, upload.key, requireOpen);
  // Set when the whole file has arrived, so a broken transfer lists no part. `upload` is the
  // object held in `openUploads`, and changing it changes the state. A repeated PUT replaces the
  // part.
  upload.part = {
    PartNumber: 1,
    Size: size,
    ETag: `"${checksum}"`,
    LastModified: new Date().toISOString(),
  };
  response.writeHead(200, { ETag: upload.part.ETag }).end();
}

export const uploadPartRoute: Route = {
  name: 'storagePut',
  method: 'PUT',
  path: /^\/storage\/uploads\/(?<id>[\w-]+)$/,
  handle: (exchange) => exchange.world.finishBeforeClosing(receivePart(exchange)),
};
