/*
 * Describes the current page and its visitor for a request header. `getXTavroAnalyticsV2` joins
 * the page's address and title with the platform, the ad parameters found in cookies and the
 * client ids of two analytics providers, each read by a small function of its own. It needs a page
 * with `location` and `document`, either the global host or `overrideWindow`.
 */
import { globalHost, type AnalyticsHost } from './host';
import { AnalyticsPlatformName, type AnalyticsApplication } from './vocabulary';

type Shell = Pick<AnalyticsHost, 'isMobileAppWebView' | 'tavroDesktop'>;

/** The current page in the shape of a browser window. */
type PageSource = Shell & {
  location: { pathname: string; search: string; href: string };
  document: { referrer: string; title: string };
};

type HeaderOptions = {
  /**
   * Replaces the page only; cookies and client ids are still read from the global host.
   */
  overrideWindow?: PageSource;
  overridePlatformName?: AnalyticsPlatformName;
  overrideAnonymousId?: string | null;
  overrideGoogleAnalyticsClientId?: string | null;
  disableOfflineConversion?: boolean;
};

type Tag = (callback: (tracker: { get(field: 'clientId'): string }) => void) => void;

export const supportedOfflineConversionParams = ['gclid', 'wbraid'];

/**
 * Matches lower-case ids only. The `g` flag replaces each one in a path, giving for instance
 * '/projects/:id/files/:id'.
 */
const Uuid = /[0-9a-f]{8}-[0-9a-f]{4}-[0-5][0-9a-f]{3}-[089ab][0-9a-f]{3}-[0-9a-f]{12}/g;

export const getSanitizedPageName = (path: string) => path.replace(Uuid, ':id');

export function getPlatformName(page: Shell | undefined = globalHost()): AnalyticsPlatformName {
  // Tested first, so a mobile web view counts as 'Mobile' even if `tavroDesktop` is set as well.
  if (page?.isMobileAppWebView) return AnalyticsPlatformName.Mobile;
  return page?.tavroDesktop ? AnalyticsPlatformName.Desktop : AnalyticsPlatformName.Web;
}

/**
 * Gives undefined while the client has no `user`, as is the case with the stub that
 * `SegmentLoader` installs.
 */
export const getAnonymousId = () => globalHost()?.analytics?.user?.()?.anonymousId?.();

export function getGoogleAnalyticsClientId() {
  let clientId = null as string | null;
  // The id is returned only if `ga` runs the callback before it returns; a later answer leaves the
  // result null.
  globalHost<{ ga?: Tag }>()?.ga?.((tracker) => (clientId = tracker.get('clientId')));
  return clientId;
}

export function readCookie(name: string) {
  const cookies = globalHost<{ document?: { cookie: string } }>()?.document?.cookie.split('; ');
  // The '=' in the prefix keeps 'gclid' from matching 'gclid2=x', and the slice keeps any further
  // '=' in the value.
  const value = cookies?.find((cookie) => cookie.startsWith(`${name}=`))?.slice(name.length + 1);
  return value && decodeURIComponent(value);
}

export function getOfflineConversion() {
  const found = supportedOfflineConversionParams
    .map((name) => [name, readCookie(name)] as const)
    .filter(([, value]) => value !== undefined);
  // Undefined instead of an empty object, so the JSON text leaves the key out.
  return found.length > 0 ? Object.fromEntries(found) : undefined;
}

/** Its JSON text is the request header "X-TAVRO-ANALYTICS". */
export function getXTavroAnalyticsV2(application: AnalyticsApplication, options: HeaderOptions = {}) {
  const page = options.overrideWindow ?? globalHost<PageSource>()!;
  const { location, document } = page;
  return {
    offlineConversion: options.disableOfflineConversion ? undefined : getOfflineConversion(),
    pageInfo: {
      name: getSanitizedPageName(location.pathname),
      path: location.pathname,
      referrer: document.referrer,
      search: location.search,
      // A header can carry nothing but ASCII.
      title: document.title.replace(/[\u0080-\uffff]/g, ''),
      url: location.href.split('#')[0],
      platform: options.overridePlatformName ?? getPlatformName(page),
      application,
    },
    providerContexts: [
      { name: 'Segment', clientId: options.overrideAnonymousId ?? getAnonymousId() },
      {
        name: 'GoogleAnalytics',
        clientId: options.overrideGoogleAnalyticsClientId ?? getGoogleAnalyticsClientId(),
      },
    ].filter(({ clientId }) => clientId),
  };
}
