const FirstWaitMs = 250;
const LongestWaitMs = 15_000;

/** Doubles with each failure. The spread keeps all phones from knocking at once when the service is back. */
export const growingWait = (failures: number) =>
  Math.min(LongestWaitMs, FirstWaitMs * 2 ** failures) * (0.75 + Math.random() / 2);

/** Ends early when the signal aborts. */
export const wait = (ms: number, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    if (signal.aborted) return resolve();
    const end = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      resolve();
    };
    const timer = setTimeout(end, ms);
    signal.addEventListener('abort', end);
  });
