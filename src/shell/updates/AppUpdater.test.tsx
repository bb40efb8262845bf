/*
 * Mounts the updater around a small component and measures when that component first appears and
 * how often a restart is asked for. Each case replaces one step of a normal update, in which the
 * check and the fetch take 100 ms each.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { delayPromise } from '#/foundation/async';
import { AppUpdater } from './AppUpdater';
import { silentUpdateStore } from './silentUpdateStore';
import { Updates } from './Updates';

jest.mock('./Updates', () => ({ Updates: {} }));

const after =
  <T,>(ms: number, value: T) =>
  () =>
    delayPromise(ms).then(() => value);
const fails = () => delayPromise(100).then(() => Promise.reject(new Error('No answer')));
const hangs = () => new Promise<never>(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  silentUpdateStore.reset();
});
afterEach(() => jest.useRealTimers());

// The fetch after 9 s ends at 100 + 8900 = 9000 ms, so a restart is tried; the stub restarts
// nothing, and the window opens the application at 10,000. The failing restart opens it at 100 +
// 100 + 100 = 300.
test.each([
  ['no update', { check: after(100, { isAvailable: false }) }, 100, 0],
  ['a failing check', { check: fails }, 100, 0],
  ['a check that hangs', { check: hangs }, 10_000, 0],
  ['a failing fetch', { fetch: fails }, 200, 0],
  ['an update that is the running code', { fetch: after(100, { isNew: false }) }, 200, 0],
  ['an update fetched after 9 s', { fetch: after(8900, { isNew: true }) }, 10_000, 1],
  ['an update fetched after 11 s', { fetch: after(10_900, { isNew: true }) }, 10_000, 0],
  ['a failing restart', { reload: jest.fn(fails) }, 300, 1],
])('%s', async (_, behaviour, opensAfterMs, restarts) => {
  Object.assign(Updates, {
    check: after(100, { isAvailable: true }),
    fetch: after(100, { isNew: true }),
    reload: jest.fn(async () => {}),
    ...behaviour,
  });
  const start = Date.now();
  const mountedAfterMs: number[] = [];
  function Application() {
    // A second mount would add a second entry and fail the comparison.
    useEffect(() => void mountedAfterMs.push(Date.now() - start), []);
    return null;
  }

  render(
    <AppUpdater>
      <Application />
    </AppUpdater>,
  );
  // Small steps inside act let React render between them, so times are exact to 100 ms.
  while (Date.now() - start < 12_000) await act(() => jest.advanceTimersByTimeAsync(100));

  expect(mountedAfterMs).toEqual([opensAfterMs]);
  expect(Updates.reload).toHaveBeenCalledTimes(restarts);
});
