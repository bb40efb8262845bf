/** Keeps a progress between 0 and 1. No bytes of no bytes, which is not a number, counts as 0. */
export function toFraction(progress: number) {
  'worklet';
  return Math.min(Math.max(progress || 0, 0), 1);
}
