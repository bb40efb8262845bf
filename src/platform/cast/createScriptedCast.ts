/*
 * Holds at most one connected client and tells the listeners of each switch; the device dialog
 * connects and disconnects in turn.
 */
import type { Cast, CastClient } from './types';

/** Casting without a network: the device dialog connects to the given receiver at once, or leaves it. */
export function createScriptedCast(findReceiver: () => CastClient | undefined): Cast {
  const listeners = new Set<(client: CastClient | undefined) => void>();
  let connected: CastClient | undefined;

  async function switchTo(client: CastClient | undefined) {
    const former = connected;
    connected = client;
    // Listeners hear of the switch before the former receiver is stopped, so a failing `stop`
    // rejects the command but does not hold back the news.
    listeners.forEach((listener) => listener(client));
    await former?.stop();
  }

  return {
    watchClient(listener) {
      listeners.add(listener);
      if (connected) listener(connected);
      return () => void listeners.delete(listener);
    },
    async showDeviceDialog() {
      const receiver = findReceiver();
      if (receiver) await switchTo(connected ? undefined : receiver);
      return Boolean(receiver);
    },
    endSession: () => switchTo(undefined),
    NativeButton: () => null,
  };
}
