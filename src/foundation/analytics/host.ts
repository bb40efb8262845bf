import type { Properties } from '#/platform/analytics/types';
import type { ExperimentHost } from './loaders/ConvertExperimentLoader';

export type PageProperties = Record<
  'language' | 'name' | 'path' | 'referrer' | 'search' | 'title' | 'url',
  string
>;

export const InitialPageProperties: PageProperties = {
  language: 'en',
  name: '',
  path: '',
  referrer: '',
  search: '',
  title: '',
  url: '',
};

/** The analytics client in the shape that it has on the service's web pages. */
export type HostClient = {
  ready(callback: () => void): void;
  identify(userId: string, traits: Properties): void;
  alias?(userId: string, previousId: string, options: Properties): void;
  track(name: string, properties: Properties, options?: Properties, done?: () => void): void;
  page(name: string, properties: Properties): void;
  on(event: 'page', handler: (category: unknown, name: unknown, properties: PageProperties) => void): void;
  reset(): void | Promise<void>;
  user?(): { traits?(traits: Properties): void; anonymousId?(): string; id(id: null): void } | undefined;
  group?(): { traits?(traits: Properties): void } | undefined;
  /** Either tells the script loader that the client is set up. */
  invoked?: boolean;
  initialize?: unknown;
};

/** On a web page this is the window; on the phone, an adapter around the phone's client. */
export type AnalyticsHost = ExperimentHost & {
  analytics?: HostClient;
  location?: { pathname: string; href: string; hostname?: string };
  tavroAnalytics?: { currentPageProperties: PageProperties; subscribedToPageEvents: boolean };
  isMobileAppWebView?: unknown;
  /** The preload bridge of the desktop shell. */
  tavroDesktop?: unknown;
};

export const globalHost = <Host = AnalyticsHost>() =>
  (globalThis as { window?: unknown }).window as Host | undefined;

/** Ends when `begin` calls back or the time is up, whichever comes first. Running out of time is no failure. */
export const waitAtMost = (ms: number, begin: (done: () => void) => void) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, ms);
    begin(() => {
      clearTimeout(timer);
      resolve();
    });
  });
