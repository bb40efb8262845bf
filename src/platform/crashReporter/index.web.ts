import { firstScreen } from '#/platform/firstScreen';
import { isLayoutNotice } from './isLayoutNotice.web';
import type { CrashReporter } from './types';

let loading: Promise<CrashReporter | undefined> = Promise.resolve(undefined);
let hurry = () => {};

const whenLoaded =
  <Name extends keyof CrashReporter>(name: Name) =>
  (...input: unknown[]) =>
    void loading
      .then((client) => (client?.[name] as ((...input: unknown[]) => void) | undefined)?.(...input))
      .catch((error: unknown) => console.error('The crash reporter failed.', error));

/** A crash while starting is the one that must not be missed, so we listen until the client does. */
function catchEarlyCrashes() {
  const early = new AbortController();
  const report = (error: Error) => crashReporter.notify(error, (event) => void (event.unhandled = true));
  addEventListener('error', ({ error, message }) => isLayoutNotice(message) || report(error), {
    signal: early.signal,
  });
  addEventListener('unhandledrejection', ({ reason }) => report(reason), { signal: early.signal });
  return () => early.abort();
}

/** The client loads after the first screen, or at the first report. Calls wait for it, in their order. */
export const crashReporter: CrashReporter = {
  start(options) {
    const stopCatching = catchEarlyCrashes();
    const firstReport = new Promise<void>((resolve) => (hurry = resolve));
    loading = Promise.race([firstScreen.whenDrawn(), firstReport])
      .then(() => import('./browserClient.web'))
      .then(({ browserClient }) => {
        browserClient.start(options);
        return browserClient;
      })
      .catch((error: unknown) => {
        console.warn('The crash reporter could not be loaded.', error);
        return undefined;
      })
      .finally(stopCatching);
  },
  notify(...input) {
    hurry();
    whenLoaded('notify')(...input);
  },
  setUser: whenLoaded('setUser'),
  addMetadata: whenLoaded('addMetadata'),
  addFeatureFlags: whenLoaded('addFeatureFlags'),
  clearFeatureFlags: whenLoaded('clearFeatureFlags'),
  setContext: whenLoaded('setContext'),
  leaveBreadcrumb: whenLoaded('leaveBreadcrumb'),
};
