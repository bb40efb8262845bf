/*
 * Builds the older analytics header as a plain object. The provider contexts, page info and
 * offline conversion come from the V2 builder, and the screen and window measurements are read
 * from the same window object, so another `page` changes both halves.
 */
import { getXTavroAnalyticsV2 } from '#/foundation/analytics/pageContext';
import type { AnalyticsApplication, AnalyticsPlatformName } from '#/foundation/analytics/vocabulary';

/** The older form of the analytics header, which also describes the screen. */
export function getXTavroAnalytics(
  application: AnalyticsApplication,
  page: Window = window,
  platform?: AnalyticsPlatformName,
) {
  const { screen, devicePixelRatio, document } = page;
  const context = getXTavroAnalyticsV2(application, { overrideWindow: page, overridePlatformName: platform });
  // A root width of 0 falls through to the body's. Unlike `innerWidth`, `clientWidth` leaves out a
  // vertical scrollbar.
  const width = document.documentElement.clientWidth || document.body.clientWidth;
  return {
    providerContexts: context.providerContexts,
    pageInfo: context.pageInfo,
    deviceResolution: { height: screen.height, width: screen.width, devicePixelRatio },
    windowResolution: { height: page.innerHeight, width, devicePixelRatio },
    screenColors: screen.colorDepth,
    page: page.location.pathname,
    offlineConversion: context.offlineConversion,
  };
}
