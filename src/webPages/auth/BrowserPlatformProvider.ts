/*
 * Answers the authentication core from the browser's own state: the address and its query,
 * cookies, history and session storage. An app state makes a round trip through it. It is stored
 * under a new random id, that id can travel in an address as `appStateId`, and the page that reads
 * the id back exchanges it for the state.
 */
import { readCookie } from '#/foundation/analytics/pageContext';
import { Languages } from '#/foundation/text';
import { createRandomString } from '#/identity/auth/createRandomString';
import type { AbstractPlatformProvider, AppState } from '#/identity/auth/types';
import { SessionStorage } from './SessionStorage';

const AppStateKey = 'tavro.auth.appState';
const UtmNames = ['source', 'medium', 'campaign', 'term', 'content'];

type Settings = {
  environment: string;
  /** Where the service tells of an outage. */
  offlinePageUrl: string;
  analytics: { reset(): unknown };
};

const fromQuery = (name: string) => new URLSearchParams(location.search).get(name) ?? undefined;

/**
 * Resolves a relative address against the current page, then encodes each value and replaces a
 * parameter of the same name: `/login?a=1` with `{ a: '2' }` ends in `/login?a=2`.
 */
function withQuery(url: string, values: Record<string, string>) {
  const address = new URL(url, location.href);
  for (const [name, value] of Object.entries(values)) address.searchParams.set(name, value);
  return address.href;
}

/** What the service's web pages answer the authentication core. */
export class BrowserPlatformProvider implements AbstractPlatformProvider {
  constructor(private readonly settings: Settings) {}

  private get logOnBehalfCookie() {
    return `logOnBehalf-${this.settings.environment}`;
  }

  isServerSideRendering = () => Boolean((globalThis as { __PRERENDER__?: boolean }).__PRERENDER__);
  openUrl = (url: string) => location.assign(url);
  reload = () => location.reload();
  getTargetUrl = () => location.href;
  getRootUrl = () => location.origin;
  getDocumentReferrer = () => document.referrer;
  getDefaultHomePage = () => fromQuery('homePage');
  getLanguage = () => (fromQuery('locale') ?? Languages.English) as Languages;
  getStoredAppStateId = () => fromQuery('appStateId');
  addStoredAppStateIdToUrl = (url: string, appStateId: string) => withQuery(url, { appStateId });
  getLogOnBehalfValue = () => readCookie(this.logOnBehalfCookie);
  getUTMParams = () => Object.fromEntries(UtmNames.map((name) => [name, readCookie(`utm_${name}`)]));

  readStateAndCode = () => ({
    state: fromQuery('state') ?? null,
    code: fromQuery('code') ?? null,
    error: fromQuery('error'),
    errorDescription: fromQuery('error_description'),
  });

  clearLogOnBehalfValue() {
    // A cookie is removed by writing it again with no lifetime. Name and path must match those it
    // was set with, or the browser keeps it.
    document.cookie = `${this.logOnBehalfCookie}=; path=/; max-age=0`;
  }

  async resetAnalytics() {
    await this.settings.analytics.reset();
  }

  onAppState({ targetUrl }: AppState) {
    // Puts the wanted address in place without loading it or adding a history entry. The browser
    // throws if it belongs to another origin.
    if (typeof targetUrl === 'string') history.replaceState(history.state, '', targetUrl);
  }

  storeAppState(appState: AppState) {
    const appStateId = createRandomString();
    // There is one slot, so storing a second state makes the first one's id useless.
    SessionStorage.save(AppStateKey, { appStateId, appState });
    return appStateId;
  }

  loadStoredAppState(id: string) {
    const kept = SessionStorage.get<{ appStateId: string; appState: AppState }>(AppStateKey);
    // A wrong id leaves the stored state in place; the right one removes it, so it can be loaded
    // once.
    if (kept?.appStateId !== id) return undefined;
    SessionStorage.remove(AppStateKey);
    return kept.appState;
  }

  displayError(error: string) {
    const query = { returnUrl: location.origin, errorType: 'authentication', error };
    this.openUrl(withQuery(this.settings.offlinePageUrl, query));
  }
}
