import type { IncomingHttpHeaders } from 'node:http';
import { defineMemory, type World } from './world';

const MaxEntries = 5000;

export type ReceivedRequest = {
  /** The route's name, or the GraphQL operation's. */
  name: string;
  url: string;
  headers: IncomingHttpHeaders;
  variables?: Record<string, unknown>;
};

export const inbox = defineMemory((): Record<string, unknown[]> => ({}));

/** Keeps what the application sent, for the `received` control. The oldest entries make room. */
export function receive(world: World, kind: string, entry: unknown) {
  const entries = (inbox(world)[kind] ??= []);
  if (entries.push(entry) > MaxEntries) entries.shift();
}
