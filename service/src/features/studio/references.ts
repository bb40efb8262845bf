import { randomUUID } from 'node:crypto';
import { createWriteStream } from 'node:fs';
import { pipeline } from 'node:stream/promises';
import type { Asker, Exchange, Route } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { settings } from '../../kit/settings';
import { isSigned, sign } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';
import { disturb, takeDisturbance } from '../storage/disturbances';
import { removeObjectsOf, writeObject } from '../storage/objects';

const MaxBytes = 500 * 1024 * 1024;

/** A recording that a song is to resemble. It has a size once it has arrived. */
type Reference = { id: string; ownerId: string; expires: number; bytes?: number };

const references = defineState('studioReferences', (): Reference[] => []);

export function dropReferences(world: World, isDropped: (reference: Reference) => boolean) {
  const dropped = references(world).filter(isDropped);
  if (dropped.length === 0) return;
  removeFrom(references(world), isDropped);
  removeObjectsOf(
    world,
    dropped.map(({ id }) => id),
  );
}

export function openReference({ world, userId }: Asker, filename: string) {
  if (!filename.trim()) throw problem('InvalidName');
  dropReferences(world, ({ expires }) => expires < Date.now());
  const id = randomUUID();
  references(world).push({
    id,
    ownerId: userId,
    expires: Date.now() + settings(world).addressLifeSeconds * 1000,
  });
  const query = new URLSearchParams({ signature: sign(world, `PUT ${id}`) });
  return { uploadId: id, uploadUrl: `${world.origin}/storage/references/${id}?${query.toString()}` };
}

/** A reference serves one job. */
export function takeReference({ world, userId }: Asker, id: string) {
  const reference = references(world).find((each) => each.id === id && each.ownerId === userId);
  if (reference?.bytes === undefined) throw problem('UploadNotFound');
  dropReferences(world, (each) => each === reference);
  return reference.bytes;
}

async function receiveReference({ world, request, response, url, params }: Exchange) {
  if (!isSigned(world, `PUT ${params.id}`, url.searchParams.get('signature')))
    throw new HttpError(403, 'Wrong signature.');
  const requireOpen = (size: number) => {
    const reference = references(world).find(({ id }) => id === params.id);
    if (!reference || reference.expires < Date.now()) throw new HttpError(403, 'The address has expired.');
    if (size > MaxBytes) throw new HttpError(413, 'The file is too large.');
    return reference;
  };
  const reference = requireOpen(Number(request.headers['content-length']));

  const key = `${reference.id}.reference`;
  let size = 0;
  async function* counted(source: AsyncIterable<Buffer>) {
    for await (const bytes of source) {
      requireOpen((size += bytes.length));
      yield bytes;
    }
  }
  const connection = disturb(world, response, takeDisturbance(world, 'upload', key));
  await writeObject(world, key, (path) => pipeline(request, connection, counted, createWriteStream(path)));
  reference.bytes = size;
  response.writeHead(200).end();
}

export const referenceRoute: Route = {
  name: 'studioReferencePut',
  method: 'PUT',
  path: /^\/storage\/references\/(?<id>[\w-]+)$/,
  handle: (exchange) => exchange.world.finishBeforeClosing(receiveReference(exchange)),
};
