/*
 * Builds the table of native modules from which a simulated phone gets its replies: device
 * constants, a launch link, and small stores in memory for key-value data, files and secrets. Each
 * call of createAnswers makes fresh key-value and file stores, so two phones share neither. The
 * secrets are the caller's own record, which the secure store reads and changes in place.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import { basename } from 'node:path';
import { ExpoFetchModule } from './network';
import type { Native } from './modules';

/**
 * Each name gets an empty object, which makes the module count as present although it answers
 * nothing itself. React Native gets null for a name without any entry.
 */
const Silent = [
  'AnalyticsReactNative',
  'AudioAPIModule',
  'BlobModule',
  'DialogManagerAndroid',
  'FileReaderModule',
  'I18nManager',
  'KeyboardController',
  'NativeAnimatedModule',
  'NativeIdleCallbacksCxx',
  'NativeReactNativeFeatureFlagsCxx',
  'Networking',
  'OneSignal',
  'PermissionsAndroid',
  'RNCWebViewModule',
  'RNGCCastContext',
  'RNGCSessionManager',
  'RNGestureHandlerModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'Sovran',
  'StatusBarManager',
  'ToastAndroid',
  'Vibration',
];
const Metrics = { width: 390, height: 844, scale: 3, fontScale: 1 };
const Online = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };
/**
 * Each call of the function it returns resolves to the very same object, so a caller that changed
 * it would change the next answer too.
 */
const resolving = (value?: unknown) => () => Promise.resolve(value);

function storage() {
  const held = new Map<string, string>();
  type Tell = (error: null, result?: unknown) => void;
  return {
    // A key that isn't held comes back paired with null: with only a stored as 1, asking for a and
    // b tells [['a', '1'], ['b', null]]. The callback runs before the call returns.
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        keys.map((key) => [key, held.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell) {
      for (const [key, value] of pairs) held.set(key, value);
      tell(null);
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) held.delete(key);
      tell(null);
    },
    getAllKeys: (tell: Tell) => tell(null, [...held.keys()]),
  };
}

function fileSystem() {
  // Only byte lengths are kept, by full URI. A folder has no entry, so making one leaves no trace
  // and getInfoAsync says that it doesn't exist.
  const sizes = new Map<string, number>();
  return {
    documentDirectory: 'file:///files/',
    cacheDirectory: 'file:///cache/',
    getInfoAsync: async (uri: string) => ({ exists: sizes.has(uri), size: sizes.get(uri) }),
    getFreeDiskStorageAsync: resolving(1e10),
    makeDirectoryAsync: resolving(),
    deleteAsync: async (uri: string) => void sizes.delete(uri),
    readDirectoryAsync: async (folder: string) =>
      [...sizes.keys()].filter((uri) => uri.startsWith(folder)).map((uri) => basename(uri)),
    async moveAsync({ from, to }: { from: string; to: string }) {
      sizes.set(to, sizes.get(from)!);
      sizes.delete(from);
    },
    // Resolves when the whole body has been read. An HTTP error status doesn't throw and its body
    // is stored like any other, so the caller has to look at the status.
    async downloadResumableStartAsync(url: string, uri: string) {
      const response = await fetch(url);
      sizes.set(uri, (await response.arrayBuffer()).byteLength);
      return { uri, status: response.status, headers: Object.fromEntries(response.headers) };
    },
  };
}

function secureStore(held: Record<string, string>) {
  return {
    getValueWithKeyAsync: async (key: string) => held[key] ?? null,
    // The value comes before the key here, the reverse of what one would expect.
    setValueWithKeyAsync: async (value: string, key: string) => void (held[key] = value),
    deleteValueWithKeyAsync: async (key: string) => delete held[key],
  };
}

/** What the application can't do without, by module. Other calls are taken silently. */
export const createAnswers = (
  manifest: string,
  secrets: Record<string, string>,
  launchUrl: string,
): Record<string, Native> => ({
  ...Object.fromEntries(Silent.map((name) => [name, {}])),
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  BugsnagReactNative: {
    configure: () => ({ apiKey: 'a'.repeat(32), enabledErrorTypes: {}, endpoints: {}, redactedKeys: [] }),
    getPayloadInfo: resolving({ threads: [], breadcrumbs: [], app: {}, device: {} }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: Metrics, screen: Metrics } }) },
  ImageLoader: { getSize: resolving({ width: 600, height: 400 }) },
  IntentAndroid: { getInitialURL: resolving(launchUrl) },
  PlatformConstants: { getConstants: () => ({ Version: 35, reactNativeVersion: {} }) },
  RNCAsyncStorage: storage(),
  RNCNetInfo: { getCurrentState: resolving(Online) },
  ShareModule: { share: resolving({ action: 'dismissedAction' }) },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///index.android.bundle' }) },
  ExpoCrypto: { randomUUID, getRandomValues: randomFillSync },
  ExpoFetchModule,
  ExponentConstants: { manifest, getWebViewUserAgentAsync: resolving('Android') },
  ExponentFileSystem: fileSystem(),
  ExpoSecureStore: secureStore(secrets),
});
