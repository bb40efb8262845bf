/*
 * Pins down the arithmetic behind the waveform with small tables: resampling, bar outlines, the
 * largest value, played bars and the start of the window. The edge cases matter most here, such as
 * empty data, a count of 0, NaN and shares outside 0 to 1.
 */
import {
  barsPath,
  getInterpolatedDataPoints,
  largestOf,
  playedBarCount,
  WaveFormDefaultDrawingConfig,
  windowStart,
} from './geometry';

// For [4, 8] at 6 values the step is 1/3, and the cosine weights 0, 0.25 and 0.75 give 4, 5 and 7.
test.each([
  [[1, 2, 3, 4, 5, 6], 3, [1, 3, 5]],
  [[2, 4], 4, [2, 3, 4, 4]],
  [[1, 0, 1], 6, [1, 1, 0, 0.5, 1, 1]],
  [[4, 8], 6, [4, 5, 7, 8, 8, 8]],
  [[1, 2], 0, []],
  [[], 5, []],
])('%j resampled to %d values is %j', (data, count, expected) => {
  expect(getInterpolatedDataPoints(count, data).map((value) => Number(value.toFixed(9)))).toEqual(expected);
});

// Half of 90 is 45 high, and its top of 22.5 rounds to 23.
test.each([
  ['full, half and silent bars', [2, 1, 0], 2, 'M0 0h2v90h-2zM4 23h2v45h-2zM8 45h2v1h-2z'],
  ['a maximum of 0', [0], 0, 'M0 45h2v1h-2z'],
  ['values that are none', [-1, NaN], 1, 'M0 45h2v1h-2zM4 45h2v1h-2z'],
])('draws %s', (_, values, max, path) => {
  expect(barsPath(values, max, 90, WaveFormDefaultDrawingConfig)).toBe(path);
});

test('finds the largest of more values than a call takes arguments', () => {
  expect(largestOf(Array.from({ length: 500_000 }, (_, index) => index))).toBe(499_999);
});

test.each([
  [0, 0],
  [0.001, 1],
  [0.25, 25],
  [1.2, 100],
  [-0.1, 0],
  [NaN, 0],
])('a share of %d plays %d of 100 bars', (share, count) => expect(playedBarCount(share, 100)).toBe(count));

// 200 seconds would start at bar 1600, but 1000 - 40 = 960 is the last start that fills the
// window.
test.each([
  [10.3, 1000, 82.4],
  [200, 1000, 960],
  [3, 20, 0],
])('at %d s a window of 40 bars over %d starts at %d', (seconds, barCount, start) => {
  expect(windowStart(seconds, 8, 40, barCount)).toBeCloseTo(start);
});
