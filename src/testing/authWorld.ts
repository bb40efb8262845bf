// The real session and client against the local service over HTTP, with the phone around them stood in for.
// Import it first: the stand-ins must be there before anything that uses them is loaded.
import { Config } from '#/foundation/config';
import { log } from '#/foundation/logging';
import { FusionAuthProvider } from '#/identity/auth/oauth/FusionAuthProvider';
import { AuthServiceMobile } from '#/identity/auth/service/AuthServiceMobile';
import { MobilePlatformProvider } from '#/identity/auth/service/MobilePlatformProvider';
import { SessionController } from '#/identity/auth/session/SessionController';
import { authBrowser } from '#/platform/authBrowser';
import { localDeployment } from '../../service/src/deployment';
import { startTestService, type TestService } from '../../service/src/testing';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock". These two are read inside functions that run later, when they have
 * their values.
 */
const mockSecrets = new Map<string, string>();
const mockPurge = jest.fn();

// A plain object that can be written to: the deployment's settings are copied into it before each
// test.
jest.mock('#/foundation/config', () => ({ Config: { appVersion: '1.2.3' } }));
// The level functions are made inside the factory, so log and getInstance share the same mocks.
// The event ids stay real.
jest.mock('#/foundation/logging', () => {
  const levels = {
    debug: jest.fn(),
    info: jest.fn(),
    warn: jest.fn(),
    error: jest.fn(),
    setUserId: jest.fn(),
  };
  return {
    ...jest.requireActual('#/foundation/logging/EventIds'),
    log: { ...levels, getInstance: () => levels },
  };
});
jest.mock('#/foundation/analytics', () => ({
  ClaimsNamespace: 'claims/',
  ...jest.requireActual('#/foundation/analytics/vocabulary'),
  ...jest.requireActual('#/foundation/analytics/pageContext'),
}));
jest.mock('#/foundation/assets', () => ({ getOrCreateAssetManager: () => ({ purge: mockPurge }) }));
jest.mock('#/foundation/crashReports', () => ({
  BugsnagIntegration: { setUser: jest.fn(), addMetadata: jest.fn() },
}));
jest.mock('#/foundation/files', () => ({ deleteDownloads: jest.fn() }));
jest.mock('#/foundation/push', () => ({
  registerDeviceWithUserId: jest.fn(),
  unregisterDeviceWithPreviousUserId: jest.fn(),
}));
jest.mock('#/foundation/storage', () => ({
  ...jest.requireActual('#/foundation/storage/keys'),
  LocalStorage: { removeItem: jest.fn() },
}));
jest.mock('#/designsystem', () => ({ addNotification: jest.fn(), closeAllNotifications: jest.fn() }));
// Opening the browser does nothing until a test scripts it, as signInAs does.
jest.mock('#/platform/authBrowser', () => ({
  authBrowser: { redirectUri: 'tavro://auth-callback', open: jest.fn() },
}));
// The hashes and ids are real, made by Node, so the local service can check what the client
// derives from them. The require stands inside the factory because the factory may run before this
// module's imports are ready.
jest.mock('#/platform/crypto', () => {
  const { createHash, randomUUID } = require('node:crypto') as typeof import('node:crypto');
  return {
    randomUUID,
    sha256Base64: async (text: string) => createHash('sha256').update(text).digest('base64'),
  };
});
jest.mock('#/platform/secureStorage', () => ({
  secureStorage: {
    // A missing key reads as null, not undefined.
    getItem: async (key: string) => mockSecrets.get(key) ?? null,
    // The map lies outside any session, so what one session stores is there for the next one that
    // launch creates.
    setItem: async (key: string, value: string) => void mockSecrets.set(key, value),
    deleteItem: async (key: string) => void mockSecrets.delete(key),
  },
}));

export const secrets = mockSecrets;
export const purge = mockPurge;
export const openBrowser = jest.mocked(authBrowser.open);
export const analytics = { identify: jest.fn(), reset: jest.fn(), getUserAnonymousId: () => 'anonymous-id' };
/**
 * Filled before each test, so read its fields inside a test and not while a module loads.
 */
export const world = {} as { service: TestService; control: TestService['control'] };

// Each test gets a service of its own, an empty secure storage and mocks without earlier calls.
beforeEach(async () => {
  world.service = await startTestService();
  world.control = world.service.control;
  // Config is changed in place, so modules that already imported it see this service's addresses.
  Object.assign(Config, localDeployment(world.service.url, world.service.webappUrl).environments.production);
  secrets.clear();
  jest.clearAllMocks();
  // Clearing alone would keep a scripted answer that the last test never used; the reset drops it.
  openBrowser.mockReset();
});

afterEach(async () => {
  // The real clock comes back first, so that closing the service doesn't run on a fake one left by
  // the test.
  jest.useRealTimers();
  await world.service.close();
});

/**
 * The session is new but not restored. Use launch for one that picks up the stored state.
 */
export function createSession() {
  const service = new AuthServiceMobile({
    authProvider: new FusionAuthProvider(),
    platformProvider: new MobilePlatformProvider(analytics as never),
    environment: 'production',
    log,
  });
  return new SessionController(service, analytics as never);
}

/** Starts the application's session as a new process would, from what the secure storage holds. */
export async function launch() {
  const session = createSession();
  await session.restore();
  return session;
}

/** Sends the sign-in page's form, and gives the address that the identity provider answers with. */
export async function submitSignInPage(url: string, form: Record<string, string>) {
  // The redirect must not be followed, because its target address is the very result wanted here.
  const response = await fetch(url, { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' });
  return response.headers.get('location')!;
}

/**
 * The browser's answer is scripted before the sign-in starts and serves one opening only, so a
 * second sign-in needs its own call.
 */
export function signInAs(session: SessionController, user: string) {
  openBrowser.mockImplementationOnce((url) => submitSignInPage(url, { user }));
  return session.signIn();
}

/**
 * Waits one turn of the event loop between checks, which lets network traffic go on. It sets no
 * limit itself, and with fake timers it would wait for the fake clock.
 */
export async function until(condition: () => unknown) {
  while (!condition()) await new Promise((resolve) => setImmediate(resolve));
}
