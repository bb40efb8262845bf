/**
 * Gives the milliseconds to wait after so many failures. They double each time, and are spread out, so that phones
 * that lost the service together don't all come back together.
 */
export const createGrowingWait = (firstMs: number, longestMs: number) => (failures: number) =>
  Math.min(firstMs * 2 ** failures, longestMs / 1.5) * (1 + Math.random() / 2);
