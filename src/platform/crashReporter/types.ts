import type { Client, Config } from '@bugsnag/browser';

export type { Breadcrumb, Event as CrashEvent } from '@bugsnag/browser';

export type StartOptions = Pick<Config, 'metadata' | 'onBreadcrumb' | 'onError'> & { codeBundleId?: string };

/** Any call may throw. */
export type CrashReporter = { start(options: StartOptions): unknown } & Pick<
  Client,
  | 'notify'
  | 'setUser'
  | 'addMetadata'
  | 'addFeatureFlags'
  | 'clearFeatureFlags'
  | 'setContext'
  | 'leaveBreadcrumb'
>;
