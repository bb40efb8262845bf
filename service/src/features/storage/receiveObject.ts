import { createHash } from 'node:crypto';
import { createWriteStream } from 'node:fs';
import { pipeline } from 'node:stream/promises';
import type { Exchange } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { disturb, takeDisturbance } from './disturbances';
import { writeObject } from './objects';

const MaxBytes = 500 * 1024 * 1024;

/** Streams a request's body into an object. `requireOpen` throws once the upload is no longer wanted. */
export async function receiveObject(
  { world, request, response }: Exchange,
  key: string,
  requireOpen: () => unknown,
) {
  function requireRoom(bytes: number) {
    requireOpen();
    if (bytes > MaxBytes) throw new HttpError(413, 'The file is too large.');
  }
  requireRoom(Number(request.headers['content-length']));

  const hash = createHash('md5');
  let size = 0;
  async function* counted(source: AsyncIterable<Buffer>) {
    for await (const bytes of source) {
      requireRoom((size += bytes.length));
      hash.update(bytes);
      yield bytes;
    }
  }
  const connection = disturb(world, response, takeDisturbance(world, 'upload', key));
  await writeObject(world, key, async (path) => {
    await pipeline(request, connection, counted, createWriteStream(path));
    requireOpen();
  });
  return { size, checksum: hash.digest('hex') };
}
