/*
 * Pins down that missing, NaN and negative seconds read 0:00, that fractions are dropped, and that
 * whole days are left out.
 */
import { formatElapsedTime, formatTime } from './formatTime';

test.each([
  [undefined, '0:00'],
  [NaN, '0:00'],
  [-3, '0:00'],
  [59.9, '0:59'],
  [600, '10:00'],
  [3600, '1:00:00'],
  [86_399, '23:59:59'],
  [90_061, '1:01:01'],
])('%s seconds read %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

test.each([
  [-0.05, 30, '0:00'],
  [0.01, 30, '0:00'],
  [0.02, 30, '0:01'],
  [1.02, 30, '0:30'],
  [1, 29.6, '0:30'],
  [0.5, 150, '1:15'],
])('a share of %d of %d seconds reads %s', (share, duration, text) => {
  expect(formatElapsedTime(share, duration)).toBe(text);
});
