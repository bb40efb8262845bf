import { WIDTH_PER_SECOND } from '../constants';

/** The latest start at which the project still fills the column. */
export const maxStartTimeOf = (durationMs: number, width: number) =>
  Math.max(0, durationMs / 1000 - width / WIDTH_PER_SECOND);

export function scrolledStartTime(startTime: number, scrollX: number, maxStartTime: number) {
  'worklet';
  return Math.min(Math.max(startTime + scrollX / WIDTH_PER_SECOND, 0), maxStartTime);
}

export function toHundredths(seconds: number) {
  'worklet';
  return Math.round(seconds * 100) / 100;
}

/** The playhead runs to the middle, stays there while the view scrolls, and runs on once the end is in sight. */
export function followingStartTime(time: number, halfVisibleDuration: number, maxStartTime: number) {
  'worklet';
  const idealStartTime = Math.max(time - halfVisibleDuration, 0);
  return Math.min(idealStartTime, maxStartTime);
}

export function positionMsAt(x: number, visibleStartTime: number) {
  'worklet';
  return Math.max(0, (visibleStartTime + x / WIDTH_PER_SECOND) * 1000);
}

/** The first of the three batches of `visibleSeconds` that the ruler draws, of which the middle one is in view. */
export function batchStartOf(visibleStartTime: number, visibleSeconds: number) {
  'worklet';
  return visibleSeconds && (Math.floor(visibleStartTime / visibleSeconds) - 1) * visibleSeconds;
}

/** Those before the song are left out. After a change of width, one may reach into it from before. */
export const batchesFrom = (first: number, visibleSeconds: number) =>
  [0, 1, 2].map((index) => first + index * visibleSeconds).filter((from) => from + visibleSeconds > 0);
