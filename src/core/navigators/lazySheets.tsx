import { useEffect, useState, type ComponentType } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { firstScreen } from '#/platform/firstScreen';
import { onceLoaded } from './onceLoaded';

const RetryMs = 2000;

/**
 * Application-wide sheets whose code is loaded right after the first screen, so that they cost the start nothing
 * and still open offline. One that was asked for meanwhile opens as it mounts, if the member is still there.
 */
export function lazySheets(load: () => Promise<ComponentType>) {
  let loaded: { Sheets?: ComponentType } = {};
  const loadOnce = onceLoaded(load);

  function loadUntilThere(onLoaded: (result: typeof loaded) => void) {
    let isStopped = false;
    let retry: ReturnType<typeof setTimeout> | undefined;
    async function attempt() {
      try {
        await firstScreen.whenDrawn();
        loaded = { Sheets: await loadOnce() };
        onLoaded(loaded);
      } catch (error) {
        if (!retry) log.warn('Failed to load the sheets', EventIds.NetworkRequestFailed, error);
        if (!isStopped) retry = setTimeout(attempt, RetryMs);
      }
    }
    void attempt();
    return () => {
      isStopped = true;
      clearTimeout(retry);
    };
  }

  return function LazySheets() {
    const [{ Sheets }, setLoaded] = useState(loaded);
    useEffect(() => loadUntilThere(setLoaded), []);
    return Sheets ? <Sheets /> : null;
  };
}
