/*
 * Carries campaign parameters from the page's address into cookies, and reads them back as
 * properties for analytics. Both save functions go through `saveFromQuery`, which leaves the
 * cookies alone if the address names none of the parameters.
 */
import { readCookie, supportedOfflineConversionParams } from '#/foundation/analytics/pageContext';

type CookieSettings = { domain?: string; path?: string; maxAgeSeconds?: number };

export const supportedUTMParams = ['utm_source', 'utm_campaign', 'utm_medium', 'utm_content', 'utm_term'];

function writeCookie(name: string, value: string, { domain, path = '/', maxAgeSeconds }: CookieSettings) {
  // An age of 0 must be kept, as it deletes the cookie; only `undefined` leaves the attribute out,
  // which makes a session cookie.
  const attributes = [
    `path=${path}`,
    domain && `domain=${domain}`,
    maxAgeSeconds !== undefined && `max-age=${maxAgeSeconds}`,
  ];
  document.cookie = [`${name}=${encodeURIComponent(value)}`, ...attributes].filter(Boolean).join('; ');
}

/** A new campaign replaces the old one whole, so that the two never mix. */
function saveFromQuery(names: string[], settings: CookieSettings) {
  const query = new URLSearchParams(location.search);
  if (!names.some((name) => query.has(name))) return;
  for (const name of names) {
    const value = query.get(name);
    // With only `utm_source` in the address, that cookie is written and the other four expire.
    writeCookie(name, value ?? '', value === null ? { ...settings, maxAgeSeconds: 0 } : settings);
  }
}

export const saveUTMsToCookies = (settings: CookieSettings) => saveFromQuery(supportedUTMParams, settings);

export const saveOfflineConversionToCookies = (settings: CookieSettings) =>
  saveFromQuery(supportedOfflineConversionParams, settings);

export function getUTMsParams(settings: CookieSettings) {
  // Saved first, so the campaign in the current address is already among the cookies read below.
  saveUTMsToCookies(settings);
  const keyOf = (name: string) =>
    `tavro_${name.replace(/_(.)/, (_, letter: string) => letter.toUpperCase())}`;
  const params = [
    ...supportedUTMParams.map((name) => [keyOf(name), readCookie(name)] as const),
    ['tavro_utmDocumentReferrer', document.referrer || undefined] as const,
  ];
  return Object.fromEntries(params.filter(([, value]) => value !== undefined));
}
