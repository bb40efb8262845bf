/*
 * Checks the analytics service against a fake client that records its calls, and the request
 * header against a fake window. Timers are faked, so the caps on waiting pass only when a test
 * advances the clock.
 */
import { ClaimsNamespace } from './accountEvents';
import type { HostClient } from './host';
import { getXTavroAnalyticsV2 } from './pageContext';
import { AnalyticsService } from './plan/AnalyticsService';

jest.useFakeTimers();

function createService(overrides?: Partial<HostClient>) {
  const calls: unknown[][] = [];
  // Keeps only the first two arguments. The `done` callback of `track` is therefore never called,
  // and a tracked event ends only when its two-second cap runs out.
  const record = (name: string) => (first: unknown, second: unknown) =>
    void calls.push([name, first, second]);
  const analytics: HostClient = {
    invoked: true,
    ready: (callback) => callback(),
    identify: record('identify'),
    alias: record('alias'),
    track: record('track'),
    page: record('page'),
    on() {},
    reset() {},
    ...overrides,
  };
  return { calls, service: new AnalyticsService('Mobile', { analytics }) };
}

test('a client that never answers holds an event up for three seconds, and its caller for two more', async () => {
  const { service, calls } = createService({ ready() {} });
  const onEnd = jest.fn();
  void service.track('E', { platform: 'own' }).then(onEnd);

  await jest.advanceTimersByTimeAsync(2999);
  expect(calls).toEqual([]);
  // The clock now stands at 4999 ms: the event went out at 3000, when the wait for `ready` ended,
  // and its own cap lasts until 5000. The caller's `platform` has replaced the default one.
  await jest.advanceTimersByTimeAsync(2000);
  expect(calls).toMatchObject([
    ['track', 'E', { platform: 'own', application_name: null, page_language: 'en', page_url: '' }],
  ]);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onEnd).toHaveBeenCalled();
});

test('an optional field that is missing is sent as null', async () => {
  const { service, calls } = createService();
  void service.trackCTAClicked(
    { ctaGoal: 'Log In', ctaType: 'Button', interactionSource: 'Mobile Nav' },
    'Account',
  );
  // Lets the cap on `track` run out, as the fake client never reports the event as done.
  await jest.runAllTimersAsync();
  expect(calls).toMatchObject([
    ['track', 'CTA Clicked', { cta_goal: 'Log In', cta_text: null, application_name: 'Account' }],
  ]);
});

/**
 * Puts the namespace before each key, the form in which `loggedInProperties` looks for its mark.
 */
const prefixed = (claims: object) =>
  Object.fromEntries(Object.entries(claims).map(([key, value]) => [ClaimsNamespace + key, value]));
const signUp = { is_signup: true, signup_method: 'Email', signup_utm_term: 't' };
const logIn = { is_login: true, login_login_method: 'Apple', login_is_impersonate: false };
const identified = [
  ['identify', 'alex', {}],
  ['alias', 'alex', 'anon'],
];
/**
 * Compared strictly, so claims that are missing must be left out, not sent as undefined. The claim
 * `signup_utm_term` arrives as `utm_term`.
 */
const signedUp = [
  'track',
  'Signed Up - Front End',
  { application_name: 'Account', signup_method: 'Email', utm_term: 't' },
];
const loggedIn = [
  'track',
  'Logged In - Front End',
  { application_name: 'Account', login_method: 'Apple', is_impersonate: false },
];

// Bare keys yield only the sign-up event, because the log-in mark is read with the namespace
// alone. A bare `is_signup` that is false still selects the bare form, so the prefixed mark beside
// it is ignored. Without a user, `identify` returns before it reads the claims.
test.each([
  ['no claims', 'alex', null, identified],
  ['both marks', 'alex', prefixed({ ...logIn, ...signUp }), [...identified, signedUp, loggedIn]],
  ['bare keys', 'alex', { ...logIn, ...signUp }, [...identified, signedUp]],
  ['a bare mark that is off', 'alex', { ...prefixed(signUp), is_signup: false }, identified],
  ['no user', '', prefixed(logIn), []],
])('identifying with %s', async (_, userId, claims, expected) => {
  const { service, calls } = createService({ user: () => ({ anonymousId: () => 'anon', id() {} }) });
  await service.identify(userId, claims);
  expect(calls).toStrictEqual(expected);
});

test('the request header holds the page without ids in its name, in ASCII and without a fragment', () => {
  // Only the lower-case id becomes `:id` in the name; the upper-case one stays, and the path keeps
  // both.
  const pathname = 'a/123e4567-e89b-42d3-a456-426614174000/123E4567-E89B-42D3-A456-426614174000';
  const header = (overrideAnonymousId: string) =>
    getXTavroAnalyticsV2('Mastering', {
      overrideWindow: {
        location: { pathname, search: '?x', href: 'tavro://a?x#y' },
        document: { referrer: '', title: 'Café 🎵!' },
      },
      overridePlatformName: 'Mobile',
      overrideAnonymousId,
      disableOfflineConversion: true,
    });
  // Comparing the serialized text also fixes the order of the keys.
  expect(JSON.stringify(header('anon'))).toBe(
    `{"pageInfo":{"name":"a/:id/123E4567-E89B-42D3-A456-426614174000","path":"${pathname}","referrer":"","search":"?x",` +
      '"title":"Caf !","url":"tavro://a?x","platform":"Mobile","application":"Mastering"},' +
      '"providerContexts":[{"name":"Segment","clientId":"anon"}]}',
  );
  // An empty anonymous id gives no provider entry at all.
  expect(header('').providerContexts).toEqual([]);
});
