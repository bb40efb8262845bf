/*
 * Pins the timeline arithmetic with worked numbers, at 32 px per second.
 */
import {
  batchesFrom,
  batchStartOf,
  followingStartTime,
  maxStartTimeOf,
  positionMsAt,
  scrolledStartTime,
  toHundredths,
} from './geometry';

// 640 px show 20 s, so half the view is 10 s and a project of 210 s starts at 190 s at the latest.
// One of 15 s fits whole and never scrolls.
test.each([
  [210, 5, 0],
  [210, 100, 90],
  [210, 200, 190],
  [210, 205, 190],
  [15, 12, 0],
])('following %d s in a column of 640 px, at %d s the view starts at %d s', (length, time, start) => {
  expect(followingStartTime(time, 10, maxStartTimeOf(length * 1000, 640))).toBe(start);
});

test.each([
  [90, 64, 92],
  [12.3456, 0, 12.35],
  [1, -128, 0],
  [189, 640, 190],
])('from %d s, scrolled by %d px, the view starts at %d s', (start, scrollX, visible) => {
  expect(toHundredths(scrolledStartTime(start, scrollX, 190))).toBe(visible);
});

// A width not yet measured gives batches of 0 s, which must yield 0 and not NaN.
test.each([
  [0, 0, 0],
  [0, 10, -10],
  [12.34, 10, 0],
  [25, 10, 10],
])('seen from %d s, batches of %d s begin at %d s', (start, seconds, first) => {
  expect(batchStartOf(start, seconds)).toBe(first);
});

// From -26 the batches would begin at -26, -10 and 6; the first ends at -10, before the song, and
// is dropped.
test.each([
  [-10, 10, [0, 10]],
  [-26, 16, [-10, 6]],
])('the batches from %d s, each of %d s, leave no gap at the beginning', (first, seconds, batches) => {
  expect(batchesFrom(first, seconds)).toEqual(batches);
});

test('a tap counts from the visible start, and never leads before the beginning', () => {
  expect([positionMsAt(16, 2.5), positionMsAt(-3, 0)]).toEqual([3000, 0]);
});
