/**
 * Makes `length` random values between 0 and `scale`, new on each call.
 */
export const createRandomWaveform = (length = 60, scale = 1) =>
  Array.from({ length }, () => Math.random() * scale);
