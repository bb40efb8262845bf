/*
 * Runs the silent update without React, against a hand-made service, and watches the store for the
 * moment the gate opens. Each case replaces one step of a normal update and states the opening
 * time and the number of restarts.
 */
import { delayPromise } from '#/core/async';
import { runSilentUpdate } from './runSilentUpdate';
import { silentUpdateStore } from './silentUpdateStore';

const after =
  <T,>(ms: number, value: T) =>
  () =>
    delayPromise(ms).then(() => value);
const fails = () => Promise.reject(new Error('No answer'));
const hangs = () => new Promise<never>(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  silentUpdateStore.reset();
});
afterEach(() => jest.useRealTimers());

// The failures here reject at once, so a failing restart opens the gate at 100 + 100 = 200 ms. A
// fetch that ends at 100 + 10,900 = 11,000 ms misses the window and restarts nothing.
test.each([
  ['no update', { check: after(100, { isAvailable: false }) }, 100, 0],
  ['a failing check', { check: fails }, 0, 0],
  ['a check that hangs', { check: hangs }, 10_000, 0],
  ['a failing fetch', { fetch: fails }, 100, 0],
  ['an update that is the running code', { fetch: after(100, { isNew: false }) }, 200, 0],
  ['an update fetched after 9 s', { fetch: after(8900, { isNew: true }) }, 10_000, 1],
  ['an update fetched after 11 s', { fetch: after(10_900, { isNew: true }) }, 10_000, 0],
  ['a failing restart', { reload: jest.fn(fails) }, 200, 1],
])('%s', async (_, behaviour, opensAfterMs, restarts) => {
  const updates = {
    updateGroupId: undefined,
    check: after(100, { isAvailable: true }),
    fetch: after(100, { isNew: true }),
    reload: jest.fn(async () => {}),
    ...behaviour,
  };
  const start = Date.now();
  let openedAfterMs: number | undefined;
  const stop = silentUpdateStore.subscribe((state) => {
    // Only the first opening counts: the timer is not cancelled here and reports the gate open
    // again at 10,000 ms.
    if (!state.isSilentUpdateInProgress) openedAfterMs ??= Date.now() - start;
  });

  runSilentUpdate(updates);
  await jest.advanceTimersByTimeAsync(20_000);
  stop();

  expect(openedAfterMs).toBe(opensAfterMs);
  expect(updates.reload).toHaveBeenCalledTimes(restarts);
});
