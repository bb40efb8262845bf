/*
 * Renders the provider against a test service and reads the flags from the header it announces.
 * Faults injected into the flags query stand for a missing network, an error or a slow answer.
 * Stored flags carry over between starts within one test, which is how the fallback is checked.
 */
import { fetch as fetchNetworkState, type NetInfoState } from '@react-native-community/netinfo';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LocalStorage } from '#/foundation/storage';
import { connectToService } from '#/testing/renderWithService';
import type { Fault } from '../../../service/src/kit/faults';
import { FeatureFlagsProvider } from './FeatureFlagsProvider';
import { computeFeatureFlags, getFeatureFlagsHeader } from './flags';
import { FeatureFlagsScreen } from './screen/FeatureFlagsScreen';

/**
 * Key order matters, since the header is compared as text: it follows `FeatureFlagNames`, and
 * flags that are off are left out.
 */
const FromBackend = '{"MB_DistributionEarnings":true,"D_TikTokTrendsMobile":true}';

// Flags saved by one test would otherwise become the fallback of the next.
beforeEach(() => LocalStorage.removeItem('FeatureFlags'));
afterEach(() => jest.useRealTimers());

async function start(fault?: Omit<Fault, 'name'>, children = <Text>Ready</Text>) {
  const { wrapper, control } = connectToService();
  if (fault) control.fail({ name: 'FeatureFlags', ...fault });
  const onHeader = jest.fn();
  await renderAsync(
    <FeatureFlagsProvider onFeatureFlagsHeaderUpdated={onHeader}>{children}</FeatureFlagsProvider>,
    { wrapper },
  );
  // Returned as a function so that a test can move the clock before it waits for the screen. It
  // reads the last call, because late flags announce a second header.
  return async () => {
    await screen.findByText('Ready');
    return (onHeader.mock.lastCall as [Record<string, string>])[0]['x-tavro-featureflags'];
  };
}

test('without a network the flags are all off at first, and later those last received', async () => {
  // Nothing is stored yet, so the fallback is an empty list and every flag is off.
  expect(await (await start({ network: true }))()).toBe('{}');
  expect(await (await start())()).toBe(FromBackend);
  expect(await (await start({ error: 'Broken' }))()).toBe(FromBackend);
});

test('a backend that never answers holds the screens back for some seconds only', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });
  const header = await start({ delayMs: 3_600_000 });
  expect(screen.queryByText('Ready')).toBeNull();
  // This is exactly the provider's patience; the answer itself would take an hour.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(await header()).toBe('{}');
});

test('without internet no screen waits for the flags', async () => {
  jest.mocked(fetchNetworkState).mockResolvedValueOnce({ isInternetReachable: false } as NetInfoState);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const header = await start({ delayMs: 3_600_000 });
  // 100 ms is far below the patience of 4000 ms, so only the offline check can have ended the
  // wait.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(await header()).toBe('{}');
});

test('flags that come late still count, and are kept for the next start', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });
  // The service's own clock is the real one.
  const header = await start({ delayMs: 2000 });
  // Goes just past the 4000 ms of patience, so the first flags come from the empty storage and the
  // answer counts as late.
  await act(() => jest.advanceTimersByTimeAsync(4100));
  jest.useRealTimers();
  await waitFor(async () => expect(await header()).toBe(FromBackend), { timeout: 15_000 });
  // With the network gone, this result can only come from what the late answer stored.
  expect(await (await start({ network: true }))()).toBe(FromBackend);
});

test('a release build ignores stored overrides', async () => {
  // `E_StudioAI` is not asked from the backend, so it would show up in the header only through
  // this override.
  await LocalStorage.setItem('OverriddenFeatureFlags', '[{"name":"E_StudioAI","overriddenValue":true}]');
  expect(await (await start())()).toBe(FromBackend);
});

test('damaged stored flags leave the list empty and the screens usable', async () => {
  // Parsing this text throws, and the provider then goes on with an empty map, which the screen
  // shows as an empty list.
  await LocalStorage.setItem('FeatureFlags', '[{');
  await start({ network: true }, <FeatureFlagsScreen />);
  expect(await screen.findByText('Feature flags list is empty')).toBeVisible();
});

test("an override wins also when it is off, a flag's first entry counts, and unknown flags are dropped", () => {
  const remote = [
    { name: 'MB_FeatureFlagForTest', isEnabled: true },
    { name: 'MB_FeatureFlagForTest', isEnabled: false },
    { name: 'MB_DistributionEarnings', isEnabled: true },
    { name: 'Unknown', isEnabled: true },
  ];
  // The duplicate gives true from its first entry, and the override turns the remote true into
  // false, so one flag is left.
  const flags = computeFeatureFlags(remote, [{ name: 'MB_DistributionEarnings', overriddenValue: false }]);
  expect(getFeatureFlagsHeader(flags)).toEqual({ MB_FeatureFlagForTest: true });
});
