// What stands in for the phone's native side in `.test.tsx` files.
import 'react-native-gesture-handler/jestSetup';

// Only fills a gap: a `navigator` that the environment brings along stays.
(globalThis as { navigator?: object }).navigator ??= { product: 'ReactNative', userAgent: 'jest' };

// Jest lifts `jest.mock` calls above the imports, so the factories load what they need with
// `require` inside themselves.
jest.mock('#/platform/buildInfo', () => ({
  buildInfo: {
    version: '1.0.0',
    isDevBuild: false,
    isLocalBuild: true,
    deployment: require('../../deployment.generated.json') as unknown,
  },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// The rest of the module stays real; only the UUIDs come from Node.
jest.mock('#/platform/crypto', () => ({
  ...jest.requireActual('#/platform/crypto'),
  randomUUID: () => require('node:crypto').randomUUID(),
}));
// This mock and the next return the same module, so the player and the cast that the application
// gets are those whose `speaker` and `receiver` a test imports.
jest.mock('#/platform/backgroundPlayer', () => require('./fakePlayback'));
jest.mock('#/platform/cast', () => require('./fakePlayback'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// The later spread wins: `BottomSheetModal` and `BottomSheetFooter` from `sheetPresenter` replace
// any of the same name in the library's mock.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  ...require('./sheetPresenter'),
  useBottomSheetScrollableCreator: () => undefined,
}));
// Only `files` is exposed here. Tests reach `disk` by importing `memoryFiles` themselves.
jest.mock('#/platform/files', () => ({ files: require('./memoryFiles').memoryFiles }));
jest.mock('#/platform/share', () => ({
  share: { text: jest.fn(async () => ({ action: 'sharedAction' })), file: jest.fn(async () => {}) },
}));
// A bare `jest.fn()` returns `undefined`, so a test that picks a document must first say what is
// picked.
jest.mock('#/platform/documentPicker', () => ({ pickDocument: jest.fn(), pickDocuments: jest.fn() }));
jest.mock('#/platform/filePlayer', () => ({ createFilePlayer: jest.fn() }));
jest.mock('#/platform/crashReporter', () => ({ crashReporter: {} }));
jest.mock('#/platform/push', () => ({
  pushClient: {
    initialize: jest.fn(),
    onForeground: jest.fn(),
    onTap: jest.fn(),
    requestPermission: jest.fn(async () => true),
    login: jest.fn(),
    logout: jest.fn(),
    addTrigger: jest.fn(),
  },
}));
jest.mock('#/platform/analytics', () => ({
  // Each call makes a new object, so a spy must be set on the very client that the application
  // holds.
  createAnalyticsClient: () => ({
    track: async () => {},
    identify: async () => {},
    reset: async () => {},
    getAnonymousId: () => 'anonymous-id',
    getUserId: () => undefined,
  }),
}));
// Started as the application starts it. To see what is tracked, spy on `track` of `getAnalytics()`.
jest.mock('#/foundation/analytics/mobile/singleton', () => {
  // The factory runs once, when the module is first required, so the analytics have started before
  // any importer receives the singleton.
  const singleton = jest.requireActual('#/foundation/analytics/mobile/singleton');
  singleton.initAnalytics();
  return singleton;
});
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('#/platform/audioContext', () => require('./fakeAudio'));
// A string serves as a component here: React renders it as a host element of that name.
jest.mock('#/platform/webView', () => ({ WebView: 'WebView', getWebViewUserAgent: async () => 'jest' }));
