let pauseLatest: (() => void) | undefined;

/**
 * Of everything that makes a sound, only what began last is heard. A source says so here as it begins, and
 * `pause` is called when the next one does. Gives the function for when it has stopped by itself.
 */
export function soundAlone(pause: () => void) {
  const pauseEarlier = pauseLatest;
  pauseLatest = pause;
  if (pauseEarlier !== pause) pauseEarlier?.();
  return () => {
    if (pauseLatest === pause) pauseLatest = undefined;
  };
}
