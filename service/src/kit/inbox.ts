import type { IncomingHttpHeaders } from 'node:http';
import { defineMemory, type World } from './world';

const MaxEntries = 5000;
/** For each kind, written as JSON. Any page in the developer's browser can send here. */
const MaxLength = 20_000_000;

export type ReceivedRequest = {
  /** The route's name, or the GraphQL operation's. */
  name: string;
  url: string;
  headers: IncomingHttpHeaders;
  variables?: Record<string, unknown>;
};

export const inbox = defineMemory((): Record<string, unknown[]> => ({}));

const lengths = defineMemory((): Record<string, { total: number; each: number[] }> => ({}));

/** Keeps what the application sent, for the `received` control. The oldest entries make room. */
export function receive(world: World, kind: string, entry: unknown) {
  const length = JSON.stringify(entry)?.length ?? 0;
  const entries = (inbox(world)[kind] ??= []);
  const kept = (lengths(world)[kind] ??= { total: 0, each: [] });
  entries.push(entry);
  kept.each.push(length);
  kept.total += length;
  while (entries.length > MaxEntries || kept.total > MaxLength) {
    entries.shift();
    kept.total -= kept.each.shift()!;
  }
}
