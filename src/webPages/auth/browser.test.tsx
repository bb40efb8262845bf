/*
 * Checks the browser side of authentication and the experiment hook without a real browser. The
 * globals that the provider reads are replaced by small fakes, and one provider is shared by the
 * tests, so the stored entries and the recorded calls of `assign` outlive a single test.
 */
import { renderHook } from '@testing-library/react-native';
import { ConvertExperimentLoader } from '#/foundation/analytics/loaders/ConvertExperimentLoader';
import { useConvertExperiment } from '../bridge/hooks';
import { BrowserPlatformProvider } from './BrowserPlatformProvider';

jest.mock('#/platform/crypto', () => ({ randomUUID: () => crypto.randomUUID() }));

const kept = new Map<string, string>();
const assign = jest.fn();
Object.assign(globalThis, {
  location: { origin: 'https://app.example', href: 'https://app.example/library?locale=fr', assign },
  sessionStorage: {
    // The real storage gives `null` for a missing key, and `SessionStorage.get` compares with
    // exactly that.
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  },
});

const page = new BrowserPlatformProvider({
  environment: 'production',
  offlinePageUrl: 'https://www.example/offline',
  analytics: { reset() {} },
});

test('an app state is given back once, and only for its own id', () => {
  const id = page.storeAppState({ targetUrl: '/library' });
  // The order matters: the wrong id comes first to show that it does not use up the state, and the
  // right id comes twice to show that the first load does.
  expect(['another', id, id].map((each) => page.loadStoredAppState(each))).toEqual([
    undefined,
    { targetUrl: '/library' },
    undefined,
  ]);
});

test('an error code cannot add parameters to the offline page’s address', () => {
  page.displayError('bad&returnUrl=elsewhere');
  // Parsing the address again shows that `&` and `=` were encoded: `returnUrl` is still the page's
  // origin.
  expect(Object.fromEntries(new URL(assign.mock.lastCall[0]).searchParams)).toEqual({
    returnUrl: 'https://app.example',
    errorType: 'authentication',
    error: 'bad&returnUrl=elsewhere',
  });
});

test('a page follows an experiment through its analytics service', () => {
  // The service's numeric id 2 is expected back as the string '2'.
  const experiments = { 7: { variation_id: 2, variation_name: 'Short form' } };
  const analytics = {
    convertExperiment: new ConvertExperimentLoader({ convert: { currentData: { experiments } } }),
  };
  const { result } = renderHook(() => useConvertExperiment({ analytics, experimentId: '7' }));
  expect(result.current).toEqual({ variationId: '2', variationName: 'Short form' });
});
