/**
 * Resolves after `ms` milliseconds; it never rejects and can't be cancelled.
 */
export const delayPromise = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
