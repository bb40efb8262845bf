import { randomUUID } from 'node:crypto';
import type { Asker, Exchange, Route } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { settings } from '../../kit/settings';
import { isSigned, sign } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';
import { removeObjectsOf } from '../storage/objects';
import { receiveObject } from '../storage/receiveObject';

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

async function receiveReference(exchange: Exchange) {
  const { world, response, url, params } = exchange;
  if (!isSigned(world, `PUT ${params.id}`, url.searchParams.get('signature')))
    throw new HttpError(403, 'Wrong signature.');
  const requireOpen = () => {
    const reference = references(world).find(({ id }) => id === params.id);
    if (!reference || reference.expires < Date.now()) throw new HttpError(403, 'The address has expired.');
    return reference;
  };
  const reference = requireOpen();

  const { size } = await receiveObject(exchange, `${reference.id}.reference`, requireOpen);
  reference.bytes = size;
  response.writeHead(200).end();
}

export const referenceRoute: Route = {
  name: 'studioReferencePut',
  method: 'PUT',
  path: /^\/storage\/references\/(?<id>[\w-]+)$/,
  handle: (exchange) => exchange.world.finishBeforeClosing(receiveReference(exchange)),
};
