import { NativeModules } from 'react-native';
import { isUrgent } from '#/foundation/analytics/mobile/eventRules';
import { createAnalyticsClient } from './segmentClient';

jest.mock('uuid', () => ({ v4: () => require('node:crypto').randomUUID() }));

test('an urgent event leaves at once and takes the waiting ones along, even when the settings never came', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  NativeModules.AnalyticsReactNative = { getContextInfo: async () => undefined };
  const batches: string[][] = [];
  globalThis.fetch = async (_, request) => {
    if (!request?.body) throw new Error('offline');
    const { batch } = JSON.parse(request.body as string) as { batch: { event: string }[] };
    batches.push(batch.map(({ event }) => event));
    return { ok: true, status: 200 } as Response;
  };
  const client = createAnalyticsClient({
    writeKey: 'key',
    eventsUrl: 'https://localhost/batch',
    settingsUrl: 'https://localhost/settings',
    debug: false,
    flushAt: 9,
    flushIntervalMs: 10_000,
    isUrgent,
    enrich: (event) => event,
  });
  await jest.advanceTimersByTimeAsync(100);

  await client.track('CTA Clicked', { cta_goal: 'Log In' });
  await jest.advanceTimersByTimeAsync(100);
  expect(batches).toEqual([['Application Installed', 'Application Opened']]);

  await client.track('Asset Played', {});
  await jest.advanceTimersByTimeAsync(100);
  expect(batches.slice(1)).toEqual([['CTA Clicked', 'Asset Played']]);
});
