import { existsSync, writeFileSync } from 'node:fs';
import type { Exchange, Feature } from '../../kit/feature';
import { HttpError, sendFile } from '../../kit/http';
import { ObjectPath, objectFile, requireSignature } from './objects';
import { renderTone } from './tones';

function download(exchange: Exchange) {
  const { world, url, params } = exchange;
  requireSignature(world, 'GET', params.key!, url.searchParams);
  const file = objectFile(world, params.key!);
  if (!existsSync(file)) {
    const tone = renderTone(params.key!);
    if (!tone) throw new HttpError(404, 'No such object.');
    writeFileSync(file, tone);
  }
  return sendFile(exchange, file, { 'Content-Type': 'audio/wav', 'Cache-Control': 'no-store' });
}

export const storage = {
  routes: [{ name: 'storageGet', method: 'GET', path: ObjectPath, handle: download }],
} satisfies Feature;
