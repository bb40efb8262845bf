/**
 * Keeps a set of listeners and calls a snapshot of them, so one may unsubscribe while being
 * called.
 */
export function createEmitter<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    emit: (value: Value) => Array.from(listeners).forEach((listener) => listener(value)),
    listen(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
