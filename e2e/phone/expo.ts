/*
 * Makes the `expo` global that the script expects. One emitter in memory serves as every kind of
 * shared object, and reading a member of `modules` asks the given function for it by name.
 */
import { randomUUID } from 'node:crypto';

type Listener = (...values: unknown[]) => void;

export class SharedObject {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    // A Set holds the same listener once, however often it is added for an event.
    const all = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, all.add(listener));
    return { remove: () => all.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  emit(event: string, ...values: unknown[]) {
    // Walks the live Set: a listener removed by an earlier one is skipped.
    for (const listener of this.listeners.get(event) ?? []) listener(...values);
  }
  release() {}
}

export const createExpo = (module: (name: string) => unknown) => ({
  EventEmitter: SharedObject,
  NativeModule: SharedObject,
  SharedObject,
  SharedRef: SharedObject,
  uuidv4: randomUUID,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: new Proxy({}, { get: (_, name) => module(String(name)) }),
});
