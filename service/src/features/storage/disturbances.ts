import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { defineMemory, type World } from '../../kit/world';

export type Disturbance = {
  direction: 'download' | 'upload';
  /** Only objects whose key holds this text. */
  key?: string;
  /** How many of the next transfers it hits; all unless told. */
  times?: number;
  bytesPerSecond?: number;
  /** Stands still at this point until the transfers are calmed. */
  stallAfterBytes?: number;
  breakAfterBytes?: number;
  /** A download tells no length and knows no ranges. */
  unknownLength?: boolean;
};

export const disturbances = defineMemory((): Disturbance[] => []);

const TicksPerSecond = 20;
const tick = () => sleep(1000 / TicksPerSecond, undefined, { ref: false });

export function takeDisturbance(world: World, direction: Disturbance['direction'], key: string) {
  const found = disturbances(world).find(
    (each) => each.direction === direction && each.times !== 0 && key.includes(each.key ?? ''),
  );
  if (found?.times) found.times--;
  return found;
}

/** A stage of a pipeline that lets the bytes through as a bad connection would. */
export const disturb = (world: World, response: ServerResponse, disturbance: Disturbance | undefined) =>
  async function* (source: AsyncIterable<Buffer>) {
    if (!disturbance) return yield* source;
    const { bytesPerSecond = Infinity, stallAfterBytes = Infinity, breakAfterBytes = Infinity } = disturbance;
    const isInForce = () => disturbances(world).includes(disturbance) && !response.destroyed;
    const stop = Math.min(stallAfterBytes, breakAfterBytes);
    const bytesPerTick = Math.ceil(bytesPerSecond / TicksPerSecond);
    let sent = 0;
    for await (let rest of source) {
      while (rest.length > 0 && isInForce()) {
        const piece = rest.subarray(0, Math.min(stop - sent, bytesPerTick - (sent % bytesPerTick)));
        if (piece.length > 0) yield piece;
        rest = rest.subarray(piece.length);
        sent += piece.length;
        if (sent === stop || sent % bytesPerTick === 0) await tick();
        if (sent === breakAfterBytes) {
          response.destroy();
          throw new Error('The transfer was broken off.');
        }
      }
      if (rest.length > 0) yield rest;
    }
  };
