import { emptyEvent } from '#/devtools/storyKit';

/** The chat service's records hold more than the application reads, and a story may add to them. */
export type Open<Known = unknown> = Known & Record<string, unknown>;

/** Ends by being called, or through its `unsubscribe`. */
export const aSubscription = (subscription: { unsubscribe(): unknown } = emptyEvent()) =>
  Object.assign(() => {}, subscription);

export const notImplemented = (name?: string) => () => {
  throw new Error(name ? `Function "${name}" not implemented.` : 'Function not implemented.');
};

/** The same value under each of the names. */
export const each = <Name extends string, Value>(names: readonly Name[], value: Value) =>
  Object.fromEntries(names.map((name) => [name, value])) as Record<Name, Value>;
