/*
 * Turns a completed login into a flat set of analytics traits. The reconcile answer decides
 * between the sign-up and the log-in set, each adds its own UTM traits, and at the end every name
 * gets the claims namespace in front. Nothing is kept between calls; the one side effect is an
 * error log for an unknown home page.
 */
import { ClaimsNamespace } from '#/foundation/analytics';
import type { Logger } from '#/foundation/logging';
import { AuthEventIds } from '../AuthEventIds';
import type { AuthState, UtmParams } from '../types';
import type { ReconcileUserMutation } from './user.generated';

export type CompletedLogin = {
  authState: AuthState;
  reconcileApiResponse: ReconcileUserMutation['reconcileUser'];
};

type Input = CompletedLogin & { isLoggedOnBehalf: boolean; targetUrl: string; log: Logger };

const ReferrerApplications =
  'Mastering Samples Distribution Sessions Projects Network Plugins Education Studio Profile'.split(' ');

const UtmNames = ['term', 'source', 'medium', 'content', 'campaign'] as const;

export function getSignupReferrerApplicationFromHomepage(
  homePage: string | undefined,
  targetUrl: string,
  log: Logger,
) {
  if (!homePage) return 'No Home Page';
  // The listed spelling is returned, not the caller's, so 'mastering' and 'MASTERING' are both
  // counted as 'Mastering'.
  const application = ReferrerApplications.find((name) => name.toLowerCase() === homePage.toLowerCase());
  if (application) return application;
  log.error('Invalid home page in sign-up', AuthEventIds.InvalidHomePageError, undefined, {
    homePage,
    targetUrl,
  });
  return 'Other';
}

/**
 * Missing and empty parameters are left out instead of being sent without a value. For the kind
 * 'signup', `{ campaign: 'spring', term: '' }` gives only `signup_utm_campaign: 'spring'`.
 */
const utmTraits = (kind: string, utm: UtmParams = {}) =>
  Object.fromEntries(UtmNames.filter((name) => utm[name]).map((name) => [`${kind}_utm_${name}`, utm[name]]));

const loginTraits = ({ authState, reconcileApiResponse, isLoggedOnBehalf }: Input) => ({
  is_login: true,
  login_login_method: reconcileApiResponse.authenticationMethod,
  login_is_impersonate: isLoggedOnBehalf,
  ...utmTraits('login', authState.utmParams),
});

const signupTraits = ({ authState, reconcileApiResponse, targetUrl, log }: Input) => ({
  is_signup: true,
  signup_referrer_application: getSignupReferrerApplicationFromHomepage(authState.homePage, targetUrl, log),
  signup_method: reconcileApiResponse.authenticationMethod,
  signup_referrer: authState.documentReferrer,
  ...utmTraits('signup', authState.utmParams),
});

/** The traits by which the analytics service tells a sign-up from a log-in. */
export function createAnalyticsProperties(input: Input) {
  // The home page is looked up only for a sign-up, so a log-in from an unknown page logs no error.
  const traits = input.reconcileApiResponse.isSignup ? signupTraits(input) : loginTraits(input);
  return Object.fromEntries(Object.entries(traits).map(([name, value]) => [ClaimsNamespace + name, value]));
}
