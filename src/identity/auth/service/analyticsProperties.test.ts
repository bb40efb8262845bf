/*
 * Checks how the home page of a sign-up is turned into analytics traits, and that an unknown page
 * is logged.
 */
import type { Logger } from '#/foundation/logging';
import { createAnalyticsProperties } from './analyticsProperties';

jest.mock('#/foundation/analytics', () => ({ ClaimsNamespace: 'claims/' }));

// The last column counts logged errors. 'MASTERING' matches whatever its case and logs nothing,
// while 'garden' matches no application, so it becomes 'Other' with one error.
test.each([
  ['MASTERING', 'Mastering', 0],
  ['garden', 'Other', 1],
])('a sign-up from the home page %s is credited to %s', (homePage, application, errors) => {
  const error = jest.fn();
  const traits = createAnalyticsProperties({
    authState: { homePage, utmParams: { campaign: 'spring' } },
    reconcileApiResponse: { isSignup: true, authenticationMethod: 'Email' },
    isLoggedOnBehalf: false,
    targetUrl: '',
    log: { error } as unknown as Logger,
  });
  expect(traits).toMatchObject({
    'claims/signup_referrer_application': application,
    'claims/signup_utm_campaign': 'spring',
  });
  expect(error).toHaveBeenCalledTimes(errors);
});
