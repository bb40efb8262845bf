/*
 * These tests run the launch prompts on a fake clock with a stubbed store review. Each scenario is
 * a string of days, replayed as separate mounts of the hook that share the stored counts. The
 * outcome comes back as a string of the same length, which the tables compare.
 */
import { renderHook } from '@testing-library/react-native';
import { TavroInternalEvent, appEvents } from '#/foundation/events';
import { triggerInAppMessage } from '#/foundation/push';
import { LocalStorage } from '#/foundation/storage';
import { InAppReview } from '#/platform/storeReview';
import { useLaunchPrompts } from './useLaunchPrompts';

jest.mock('#/platform/storeReview', () => ({
  InAppReview: { isAvailable: async () => true, request: jest.fn() },
}));
jest.mock('#/foundation/push', () => ({
  ...jest.requireActual('#/foundation/push'),
  triggerInAppMessage: jest.fn(),
}));

const request = jest.mocked(InAppReview.request);

beforeEach(async () => {
  jest.useFakeTimers();
  request.mockReset();
  await LocalStorage.resetAppStorageValues();
});
afterEach(() => jest.useRealTimers());

/** Opens the application on each of the days ("2!" also plays a track) and tells what showed each time. */
async function use(days: string) {
  const shown: string[] = [];
  for (const day of days.split(' ')) {
    // This clears calls but keeps implementations, so a rejection set by a test lasts through all
    // its days.
    jest.clearAllMocks();
    jest.setSystemTime(new Date(2026, 5, parseInt(day), 12));
    const { unmount } = renderHook(useLaunchPrompts);
    await jest.advanceTimersByTimeAsync(2000);
    // The action comes after the prompts have read their storage, so it counts from the next
    // opening. It must precede the unmount, which removes the listener.
    if (day.endsWith('!')) appEvents.emit(TavroInternalEvent.General.HasPerformMajorAction);
    unmount();
    const hasNews = jest.mocked(triggerInAppMessage).mock.calls.length > 0;
    shown.push(
      [hasNews && 'news', request.mock.calls.length > 0 && 'rating'].filter(Boolean).join('+') || '-',
    );
  }
  return shown.join(' ');
}

// In the last row the third opening has three days but no action yet; the fourth, on the same day,
// has both.
test.each([
  ['1! 2 3 4', '- news rating -'],
  ['1! 1 1 1', '- - - -'],
  ['1 2 3 4', '- - - -'],
  ['1 2 3! 3 4', '- - - news+rating -'],
])('the days %s show %s', async (days, shown) => {
  expect(await use(days)).toBe(shown);
});

test.each([
  [{ code: 108 }, '- news rating -'],
  [{ code: 22 }, '- news rating rating'],
  [new Error('The store is broken'), '- news rating rating'],
])('when the store answers %j, the days show %s', async (failure, shown) => {
  request.mockRejectedValue(failure);
  expect(await use('1! 2 3 4')).toBe(shown);
});
