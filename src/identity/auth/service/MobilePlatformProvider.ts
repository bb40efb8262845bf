/*
 * Answers the platform questions of the sign-in steps for a phone. Most members are constants; the
 * analytics reset is passed on to the given service, and an error to display goes to the log.
 */
import type { CustomAnalyticsService } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { Languages } from '#/foundation/text';
import type { AbstractPlatformProvider } from '../types';

/**
 * The return type `never` fits any signature, so this one function can stand in for members with
 * different results.
 */
function refuse(): never {
  throw new Error('Method not authorized on mobile');
}

const nothing = () => undefined;

/** A phone has no page, no address and no cookies, so most of its answers are empty. */
export class MobilePlatformProvider implements AbstractPlatformProvider {
  constructor(private readonly analytics: CustomAnalyticsService) {}

  openUrl = refuse;
  reload = refuse;
  getTargetUrl = () => '';
  getRootUrl = () => '';
  readStateAndCode = () => ({ code: null, state: null });
  getLogOnBehalfValue = nothing;
  clearLogOnBehalfValue = nothing;
  resetAnalytics = () => this.analytics.identify(undefined);
  /**
   * With no default here, `AuthService.login` goes on to its configured fallback for the home
   * page.
   */
  getDefaultHomePage = nothing;
  /**
   * Ends up as the `signup_referrer` trait of a new user.
   */
  getDocumentReferrer = () => 'Mobile';
  getLanguage = () => Languages.English;
  onAppState = nothing;
  addStoredAppStateIdToUrl = (url: string) => url;
  getStoredAppStateId = nothing;
  storeAppState = () => '';
  loadStoredAppState = nothing;
  getUTMParams = () => ({});

  displayError(errorCode: string) {
    log.error(
      'displayError was invoked but is not supported on mobile',
      EventIds.AuthUnhandledError,
      undefined,
      { errorCode },
    );
  }
}
