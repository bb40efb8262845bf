/*
 * Checks the preview progress hook under fake timers: first where it starts for work of a given
 * age, then how fast it counts. The clock is faked before each test, so the creation time and the
 * hook's own reading of now agree to the millisecond.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePreviewProgressText } from '.';

function watch(secondsAgo: number, changes: Parameters<typeof usePreviewProgressText>[0] = {}) {
  const creationTime = new Date(Date.now() - secondsAgo * 1000).toISOString();
  return renderHook(() =>
    usePreviewProgressText({
      creationTime,
      estimatedTimeToCompletionInMS: 120_000,
      processingStep: 'Preview',
      processingState: 'InProgress',
      ...changes,
    }),
  ).result;
}

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Of an estimated 120 s, 30 s are 25 per cent. A start in the future is held at 0 and an overdue
// one at 100.
test.each([
  [30, {}, 25, 'Building custom plugin chain...'],
  [-30, {}, 0, 'Analyzing your music...'],
  [500, {}, 100, 'Almost there...'],
  [30, { estimatedTimeToCompletionInMS: 0 }, 0, 'Analyzing your music...'],
  [30, { processingStep: 'Upload' as const }, undefined, 'Analyzing your music...'],
])('work begun %d s ago with %j starts at %s', (secondsAgo, changes, progress, currentProgressStepName) => {
  expect(watch(secondsAgo, changes).current).toEqual({ progress, currentProgressStepName });
});

test('it counts at the pace of each step and rests at 100', async () => {
  const result = watch(0);
  // From 0 to 23 a per cent lasts 600 ms, and the one at 24 lasts 1800 ms, so this stops 1 ms
  // before 25.
  await pass(24 * 600 + 1799);
  expect(result.current.progress).toBe(24);
  await pass(1);
  expect(result.current.progress).toBe(25);
  await pass(200_000);
  expect(result.current.progress).toBe(100);
});
