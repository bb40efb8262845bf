import type { DevMenu } from './types';

export const devMenu: DevMenu = {
  hide() {},
  // A page has no native side. The nearest thing is an error that the browser itself reports as uncaught.
  makeItCrash: () => reportError(new Error('Bugsnag integration: crash on the native side')),
};
