/*
 * Runs the application in a Node vm context and gives tests a handle to it. The order in
 * startPhone matters: the runtime and views come first, then the modules and globals, and only
 * then the bundle, which looks for all of these as it loads. While running, the bundle registers
 * the modules through which it is started and later gets its events. What the script throws in
 * these calls is collected in `errors`.
 */
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { localDeployment } from '../../service/src/deployment';
import { Alex } from '../../service/src/features/identity/accounts';
import type { TestService } from '../../service/src/testing';
import { createAnswers } from './answers';
import { loadBundle } from './bundle';
import { createExpo } from './expo';
import { createModules } from './modules';
import { createSockets } from './network';
import { createRuntime } from './runtime';
import { soundCalls } from './sound';
import { createViews, nameOf, namesOf, type View } from './views';

type Callable = Record<string, (...values: unknown[]) => void>;

const { getConfig } = createRequire(import.meta.url)('expo/config') as typeof import('expo/config');
const { exp: manifest } = getConfig(join(import.meta.dirname, '../..'));
/**
 * Compiled once on import; each phone runs this same Script in a context of its own.
 */
const bundle = loadBundle();

/** A phone's build carries its addresses in the manifest, which the native side hands out. */
function manifestFor({ url, webappUrl }: TestService) {
  // Copied and not changed in place, because the manifest is shared by all phones of this process.
  const extra = { ...manifest.extra, deployment: localDeployment(url, webappUrl) };
  return JSON.stringify({ ...manifest, extra });
}

/**
 * Asks the test service for tokens and lays them out as the first contents of the secure store,
 * which holds strings only, hence the JSON.
 */
function sessionOf({ control }: TestService, userId: string) {
  const {
    access_token: token,
    refresh_token: refreshToken,
    expires_in: expiresIn,
  } = control.issueTokens({ userId });
  return {
    'v2-authTokensOnly': JSON.stringify({ token, refreshToken, expiresIn }),
    Push_UserId: userId,
  };
}

/**
 * Runs the phone's release bundle without a phone: the real script with React Native's own renderer, and stand-ins for
 * the native side. The application starts with a link, as a user who signed in earlier.
 */
export function startPhone(service: TestService, path: string, userId = Alex) {
  const context = createContext({});
  // The context has built-ins of its own: its Error, for one, is a different class from Node's.
  const global = runInContext('globalThis', context) as Record<string, unknown>;
  const runtime = createRuntime(global);
  const views = createViews(runtime);
  const callable = new Map<string, () => Callable>();
  // The lookup happens inside run, so calling a module that isn't registered adds to `errors` and
  // doesn't throw here. It also happens anew on each call, so `tell` can be handed out before the
  // bundle has registered anything.
  const call = (module: string, method: string, ...values: unknown[]) =>
    runtime.run(() => callable.get(module)!()[method]!(...values));
  const tell = (event: string, payload?: object) => call('RCTDeviceEventEmitter', 'emit', event, payload);

  // The entries after the spread belong to this one phone, as they need its runtime, views or
  // event channel.
  const modules = createModules({
    ...createAnswers(manifestFor(service), sessionOf(service, userId), service.webappUrl + path),
    NativeDOMCxx: views.references,
    NativeMicrotasksCxx: { queueMicrotask: runtime.queueMicrotask },
    WebSocketModule: createSockets(tell),
    Worklets: { scheduleOnRN: runtime.scheduleOnRN },
  });
  // ArrayBuffer and Uint8Array are Node's, so that bytes from Node's fetch and those the script
  // makes are of the same class and pass its instanceof checks.
  Object.assign(global, {
    window: global,
    global,
    self: global,
    TextEncoder,
    ArrayBuffer,
    Uint8Array,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    // Keeps the factory and doesn't call it yet; `call` does so when the module is needed.
    RN$registerCallableModule: (name: string, make: () => Callable) => callable.set(name, make),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    nativeFabricUIManager: views.renderer,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => modules.reactNative(String(name)) }),
    __turboModuleProxy: modules.reactNative,
    __workletsModuleProxy: modules.anything('Worklets', {}),
    __reanimatedModuleProxy: modules.anything('Reanimated'),
    expo: createExpo(modules.expo),
    ...soundCalls,
  });
  runtime.run(() => bundle.runInContext(context));
  call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });

  // Kept just for describe(), as names and not as views.
  const moves: string[] = [];
  return {
    errors: runtime.errors,
    turnOff: runtime.stop,
    views: views.all,
    send(view: View, event: string, payload?: object) {
      moves.push(nameOf(view));
      views.send(view, event, payload);
    },
    pressBack() {
      moves.push('back');
      tell('hardwareBackPress');
    },
    // Put together when called, so it shows the phone as it is then. The slices take the ends of
    // the lists, where the latest moves, the newest screen and the newest unanswered calls are.
    describe: () => `The last moves: ${moves.slice(-10).join(' › ')}
On the screen: ${views.all().flatMap(namesOf).slice(-40).join(' | ')}
Native modules and calls without an answer in answers.ts, the newest last: ${[...modules.unanswered].slice(-8).join(', ')}
bundle.js is the script in .build/android/_expo/static/js/android`,
  };
}

export type Phone = ReturnType<typeof startPhone>;
