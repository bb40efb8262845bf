import { makeMutable } from 'react-native-reanimated';

const RUNNING_INTERVALS = makeMutable<Record<number, true>>({});
const INTERVAL_ID = makeMutable(0);

/** A timer of the UI thread. Its periods are rounded up to whole frames, and missed time is not caught up. */
export function setAnimatedInterval(callback: () => void, interval: number) {
  'worklet';
  const id = INTERVAL_ID.get();
  INTERVAL_ID.set(id + 1);
  RUNNING_INTERVALS.set({ ...RUNNING_INTERVALS.get(), [id]: true });

  let start: number | undefined;
  function step(timestamp: number) {
    if (!RUNNING_INTERVALS.get()[id]) return;
    start ??= timestamp;
    if (timestamp >= start + interval) {
      start = timestamp;
      callback();
    }
    requestAnimationFrame(step);
  }
  requestAnimationFrame(step);
  return id;
}

/** Stops every such timer of the application, so only one carousel can play at a time. */
export function clearAnimatedIntervals() {
  'worklet';
  RUNNING_INTERVALS.set({});
}
