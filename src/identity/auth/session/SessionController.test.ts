/*
 * Drives whole sessions through launch, sign-in, renewal and sign-out against a simulated identity
 * provider and backend. A test arranges faults through `world.control` or through the next answer
 * of `openBrowser`, then looks at the store, the toasts, the secure storage and the number of
 * token requests. A second `launch` plays a restart of the application, because it finds the
 * secrets that the first one left. The bare import comes first so that `authWorld` is evaluated
 * before the modules imported after it.
 */
import '#/testing/authWorld';
import { addNotification } from '#/designsystem';
import { TavroInternalEvent, appEvents } from '#/foundation/events';
import { log } from '#/foundation/logging';
import { registerDeviceWithUserId, unregisterDeviceWithPreviousUserId } from '#/foundation/push';
import { LocalStorage } from '#/foundation/storage';
import { createStore, getUserSignal } from '#/foundation/store';
import {
  analytics,
  createSession,
  launch,
  openBrowser,
  purge,
  secrets,
  signInAs,
  submitSignInPage,
  until,
  world,
} from '#/testing/authWorld';
import { Alex, Robin } from '../../../../service/src/features/identity/accounts';
import { isNetworkFailure } from '../../graphql/errors/isNetworkFailure';
import type { SessionController } from './SessionController';

const TokensKey = 'v2-authTokensOnly';

const userOf = (session: SessionController) => session.store.getState().userProfile?.userId;
const toasts = () => jest.mocked(addNotification).mock.calls.map(([{ content }]) => content);
/**
 * Counts exchanges of a code and renewals alike, so a sign-in followed by one renewal gives 2.
 */
const tokenRequests = () => world.control.requests({ name: 'token' }).length;
const storedTokens = () => JSON.parse(secrets.get(TokensKey)!) as { token: string; refreshToken: string };

/** Alex is signed in with a token that is due at once; the next one lives an hour. */
async function withDueToken() {
  world.control.configure({ tokenLifeSeconds: 100 });
  const session = await launch();
  await signInAs(session, Alex);
  world.control.configure({ tokenLifeSeconds: 3600 });
  // With a life of 100 seconds the margin is 50, so the token is due after 50 seconds, and at 101
  // it has run out altogether. The faked clock still moves along with real time, and the two
  // functions left real let pending work go on.
  jest.useFakeTimers({
    now: Date.now() + 101_000,
    doNotFake: ['nextTick', 'setImmediate'],
    advanceTimers: true,
  });
  // Forgets the calls made by the sign-in, so later counts of toasts and purges start at zero. The
  // token requests are not counted by a mock, so the sign-in's exchange stays among them.
  jest.clearAllMocks();
  return session;
}

describe('signing in', () => {
  test.each([
    [
      Alex,
      { 'claims/is_login': true, 'claims/login_login_method': 'Email', 'claims/login_is_impersonate': false },
    ],
    [
      Robin,
      {
        'claims/is_signup': true,
        'claims/signup_method': 'Email',
        'claims/signup_referrer': 'Mobile',
        'claims/signup_referrer_application': 'No Home Page',
      },
    ],
  ])('%s is identified, bound to push and found again at the next start', async (user, traits) => {
    expect(await signInAs(await launch(), user)).toBe(true);
    expect(analytics.identify).toHaveBeenCalledWith(user, traits);
    // `expiresAt` is not stored, which is why `parseTokenRecord` has to derive it again.
    expect(Object.keys(storedTokens())).toEqual(['token', 'refreshToken', 'expiresIn']);

    expect(userOf(await launch())).toBe(user);
    // Calls from both launches are counted together. The device is registered once in all, and the
    // restart takes the stored token without asking for another.
    expect(jest.mocked(registerDeviceWithUserId).mock.calls).toEqual([[user]]);
    expect(tokenRequests()).toBe(1);
  });

  test('closing the sign-up page changes nothing and says nothing', async () => {
    expect(await (await launch()).signIn({ isSignup: true })).toBe(false);
    // A sign-up opens the register page instead of the authorize page. The scope `offline_access`
    // is what asks for a refresh token.
    const { pathname, searchParams } = new URL(openBrowser.mock.calls[0]![0]);
    expect([pathname, searchParams.get('scope'), searchParams.get('locale')]).toEqual([
      '/oauth2/register',
      'openid offline_access',
      'en',
    ]);
    expect([toasts(), purge.mock.calls, secrets.size]).toEqual([[], [], 0]);
  });

  const Generic = 'An error has occurred. Please try again.';
  const asAlex = (url: string) => submitSignInPage(url, { user: Alex });
  // The fault is set only when the browser opens, so the launch before it is untouched. It has
  // status 200, so it is the HTML body that makes `response.json()` reject and `postWithDeadline`
  // report a failed network request.
  const failing = (name: string) => (url: string) => {
    world.control.fail({ name, times: 2, status: 200, body: '<html>Hotel Wi-Fi</html>' });
    return asAlex(url);
  };

  // The code 'constructor' is there because every plain object inherits a member of that name,
  // which a careless message lookup would find. Changing the state spoils the callback, whereas
  // changing the challenge lets the callback pass and makes the token exchange fail.
  test.each<[string, (url: string) => Promise<string>, string]>([
    [
      'a known error code',
      (url) => submitSignInPage(url, { error: 'two_factor_required' }),
      'Two factor authentication is required. Try again.',
    ],
    ['an unknown error code', (url) => submitSignInPage(url, { error: 'constructor' }), Generic],
    ['an empty callback', async () => 'tavro://auth-callback', `${Generic}\n(Auth - Unknown error)`],
    [
      'a callback with another state',
      async (url) => (await asAlex(url)).replace('state=', 'state=x'),
      'An error occurred while validating your request. Please try again.',
    ],
    [
      "a code made for somebody else's challenge",
      (url) => asAlex(url.replace('code_challenge=', 'code_challenge=x')),
      'The requested grant is invalid. Try again.',
    ],
    ['a token answer that is no JSON', failing('token'), `${Generic}\n(Network request failed)`],
    ['a failed reconciliation', failing('ReconcileUser'), 'An error occurred. Please try again.'],
    ['no user record', failing('CurrentUser'), `${Generic}\n(Auth - No user returned after login)`],
  ])('%s is told, leaves nothing stored, and the next attempt works', async (_, answer, content) => {
    // Whoever was here before must not stand in for a record that can't be fetched.
    secrets.set('v3-userInfo', JSON.stringify({ userId: Robin, email: 'robin@example.com' }));
    const session = await launch();
    openBrowser.mockImplementationOnce(answer);

    expect(await session.signIn()).toBe(false);
    // Comparing the whole list of calls also proves that a failure is told once and not by several
    // layers.
    expect(jest.mocked(addNotification).mock.calls).toEqual([
      [{ variant: 'danger', isPersistent: true, content }],
    ]);
    // Zero covers Robin's record as well as any tokens obtained before the failure, as when the
    // reconciliation fails after the exchange.
    expect([userOf(session), secrets.size]).toEqual([undefined, 0]);
    expect(await signInAs(session, Alex)).toBe(true);
  });

  test('the callback of an earlier sign-in is refused without being exchanged', async () => {
    const session = await launch();
    await signInAs(session, Alex);
    // The mock's recorded result is a promise, and awaiting it gives the callback address that the
    // first sign-in received.
    const callback = (await openBrowser.mock.results[0]!.value) as string;
    await session.signOut({ silentMode: true });

    openBrowser.mockResolvedValueOnce(callback);
    // The one token request belongs to the first sign-in. The old callback carries the old state,
    // so it must be turned down before its code is sent.
    expect([await session.signIn(), tokenRequests()]).toEqual([false, 1]);
  });
});

describe('a due token', () => {
  test('is renewed once for ten requests, and the refresh token is kept', async () => {
    const session = await withDueToken();
    const before = storedTokens();
    // The method is handed over bare, so it has to work without its `this`.
    const tokens = await Promise.all(Array.from({ length: 10 }, session.getAccessToken));

    // All ten callers get the token that was stored. The 2 requests are the sign-in's exchange and
    // a single shared renewal.
    expect([...new Set(tokens)]).toEqual([storedTokens().token]);
    expect(tokens[0]).not.toBe(before.token);
    expect([storedTokens().refreshToken, tokenRequests()]).toEqual([before.refreshToken, 2]);
  });

  test('is known as due after a restart too', async () => {
    await withDueToken();
    const before = storedTokens();
    // Counted from the restart, the stored life of 100 seconds would make the token look fresh for
    // another 50. Only the `exp` claim inside the token shows that its time has passed.
    expect(await (await launch()).getAccessToken()).not.toBe(before.token);
  });

  test('ends the session once when the identity provider refuses it', async () => {
    const session = await withDueToken();
    world.control.revokeSessions({ userId: Alex });

    // A refusal reaches the callers as null and not as an error, and all three share it.
    expect(await Promise.all([1, 2, 3].map(session.getAuthorizationHeader))).toEqual([null, null, null]);
    // The headers may be answered before the session has been wound up, so the checks wait for the
    // user to disappear.
    await until(() => !userOf(session));
    // One toast and one purge for three callers, and no logout page is opened.
    expect([toasts(), purge.mock.calls.length, openBrowser.mock.calls, secrets.size]).toEqual([
      ['Your session has expired.'],
      1,
      [],
      0,
    ]);
  });

  // None of these is a refusal, which takes status 400 or 401 together with a JSON `error`. The
  // 503 has the wrong status, the 401 has a body that is no JSON, and 'null' is read as an empty
  // answer without a token.
  test.each([
    { network: true },
    { status: 503, body: '{"error":"temporarily_unavailable"}' },
    { status: 401, body: 'A proxy wants a password' },
    { status: 200, body: 'null' },
  ])('outlasts %j, in use and at a start', async (fault) => {
    const session = await withDueToken();
    // The high count keeps the fault up through repeated requests and through the second launch,
    // until `heal` is called.
    world.control.fail({ name: 'token', times: 100, ...fault });

    expect(isNetworkFailure(await session.getAccessToken().catch((error: unknown) => error))).toBe(true);
    // The new launch can't renew the token either, yet it shows Alex and says nothing.
    expect([userOf(session), userOf(await launch()), toasts()]).toEqual([Alex, Alex, []]);
    world.control.heal();
    expect(await session.getAccessToken()).toBe(storedTokens().token);
  });

  test('holds nobody for ever when its renewal is never answered', async () => {
    const session = await withDueToken();
    world.control.fail({ name: 'token', delayMs: 3_600_000 });
    const outcome = session.getAccessToken().catch((error: Error) => error.message);
    // The clock may move only once the renewal is under way. Otherwise its deadline would start
    // after the jump and not be reached.
    await until(() => tokenRequests() === 2);
    // Exactly the deadline of `postWithDeadline`.
    jest.advanceTimersByTime(10_000);

    expect(await outcome).toBe('The request timed out.');
    // The renewal that timed out must not be handed to later callers, so this call has to start
    // another.
    expect(await session.getAccessToken()).toBe(storedTokens().token);
  });

  test('does not keep a start waiting for a renewal that is never answered', async () => {
    await withDueToken();
    world.control.fail({ name: 'token', delayMs: 3_600_000 });
    const session = createSession();
    // Not awaited, because the clock has to be moved while the restore is still waiting.
    void session.restore();
    await until(() => tokenRequests() === 2);
    // Well short of the 10 seconds after which the request is given up, so the start has to go on
    // by itself while the renewal is still open.
    jest.advanceTimersByTime(2000);
    // Moves no time, but lets the promise callbacks released by the step above run before the
    // store is read.
    await jest.advanceTimersByTimeAsync(0);

    expect([userOf(session), toasts()]).toEqual([Alex, []]);
  });

  test('does not come back with a renewal that ends after the sign-out', async () => {
    const session = await withDueToken();
    const token = session.getAccessToken();
    await session.signOut({ silentMode: true });
    // The renewal began before the sign-out. Its caller gets null, and the empty storage shows
    // that no late token was written back.
    expect([await token, secrets.size, toasts()]).toEqual([null, 0, []]);
  });
});

describe('a start', () => {
  // The first can't be parsed, the second holds no fields and the third has a token of the wrong
  // type, so `parseTokenRecord` throws for each. The fourth passes its type checks with a token
  // whose claims can't be read, and must end signed out as well.
  test.each([
    '{"token":"secret',
    'null',
    '{"token":7}',
    '{"token":"a.b.c","refreshToken":"x","expiresIn":3600}',
  ])('with the damaged token record %s is signed out, quietly, and signing in works', async (record) => {
    secrets.set(TokensKey, record);
    const session = await launch();
    expect([session.store.getState().phase, toasts()]).toEqual(['signedOut', []]);
    // The message is checked for the word 'secret' from the first record, because a parser's own
    // message may quote the text it failed on.
    expect(log.warn).toHaveBeenCalledWith(
      'Failed to load data on load',
      40002,
      expect.objectContaining({ message: expect.not.stringContaining('secret') }),
    );
    expect(await signInAs(session, Alex)).toBe(true);
  });

  test('whose session was ended elsewhere is signed out quietly, and leaves nothing of the user', async () => {
    await withDueToken();
    world.control.revokeSessions({ userId: Alex });
    const session = await launch();
    // Unlike a session that ends in use, this one gives no toast: the user finds the sign-in page
    // and nothing else.
    expect([userOf(session), toasts(), secrets.size, openBrowser.mock.calls]).toEqual([undefined, [], 0, []]);
    for (const step of [purge, unregisterDeviceWithPreviousUserId, analytics.reset])
      expect(step).toHaveBeenCalledTimes(1);

    await signInAs(session, Robin);
    // Still one purge, so the next sign-in doesn't repeat a clean-up that has already succeeded.
    expect([userOf(session), purge.mock.calls.length]).toEqual([Robin, 1]);
  });

  test("never shows somebody else's stored record", async () => {
    await signInAs(await launch(), Alex);
    // The tokens stay Alex's and only the record beside them is exchanged, so the two no longer
    // agree on the user.
    secrets.set('v3-userInfo', JSON.stringify({ userId: Robin, email: 'robin@example.com' }));
    expect(userOf(await launch())).toBe(Alex);
  });

  test.each([
    ['renews it', () => {}, Alex],
    [
      'ends the session if the identity provider agrees',
      () => world.control.revokeSessions({ userId: Alex }),
      undefined,
    ],
  ])('with a token that the backend no longer takes %s', async (_, arrange, user) => {
    await signInAs(await launch(), Alex);
    const tokens = storedTokens();
    // The added letter spoils the signature but leaves the claims readable. The token therefore
    // doesn't look due, and only the backend's refusal can start a renewal.
    secrets.set(TokensKey, JSON.stringify({ ...tokens, token: `${tokens.token}x` }));
    arrange();
    // Two requests in both cases: the sign-in's exchange and one attempt to renew, whether it is
    // granted or refused.
    expect([userOf(await launch()), tokenRequests()]).toEqual([user, 2]);
  });
});

describe('signing out', () => {
  // Stands for any feature's store with user data in it. The sign-out isn't told about it, yet has
  // to bring it back to its initial state.
  const [userStore] = createStore('userStore', { draft: '' });

  test("ends the user's work before anything is waited for", async () => {
    const session = await launch();
    await signInAs(session, Alex);
    const signal = getUserSignal();
    // The logout page never answers, so whatever is waited for after it can't have happened when
    // the signal is checked.
    openBrowser.mockReturnValueOnce(new Promise(() => {}));
    void session.signOut();
    // Read in the same turn as the call, with no `await` between them, so the abort has to come in
    // the synchronous part of `signOut`.
    expect(signal.aborted).toBe(true);
  });

  test.each([
    ['all goes well', () => {}, []],
    [
      'the logout page cannot open',
      () => openBrowser.mockRejectedValueOnce(new Error('No browser')),
      ['No browser'],
    ],
    ['the purge fails', () => purge.mockRejectedValueOnce(new Error('No disk')), ['No disk']],
  ])('leaves nothing of the user when %s', async (_, arrange, reasons) => {
    const session = await launch();
    await signInAs(session, Alex);
    userStore.set('type', { draft: 'private' });
    const usersAtLogoutEvent: unknown[] = [];
    // Records who is in the store at the moment of the event. The expected `[Alex]` means that
    // listeners still see the user, and that two calls to `signOut` give one event.
    const stop = appEvents.on(TavroInternalEvent.Auth.Logout, () => usersAtLogoutEvent.push(userOf(session)));
    arrange();

    // Two calls at once have to share one sign-out. If each ran its own, the steps counted below
    // would happen twice.
    await Promise.all([session.signOut(), session.signOut()]);
    stop();

    expect(openBrowser).toHaveBeenLastCalledWith(expect.stringContaining('/oauth2/logout?'));
    // A failing step is told with its reason, but doesn't stop the steps after it.
    expect(toasts()).toEqual(
      reasons.map((reason) => `An error has occurred. Please try again.\n(${reason})`),
    );
    expect([usersAtLogoutEvent, userOf(session), secrets.size, userStore.getState().draft]).toEqual([
      [Alex],
      undefined,
      0,
      '',
    ]);
    for (const step of [purge, unregisterDeviceWithPreviousUserId, analytics.reset, LocalStorage.removeItem])
      expect(step).toHaveBeenCalledTimes(1);
    expect(log.setUserId).toHaveBeenLastCalledWith('anonymous-id', true);
  });
});

test('a sign-out whose files can’t be deleted ends all the same, and they go before the next member comes', async () => {
  const session = await launch();
  await signInAs(session, Alex);
  // This purge neither succeeds nor fails, so only a time limit in the sign-out can get past it.
  purge.mockReturnValueOnce(new Promise(() => {}));
  // Here the clock moves only when told to, which makes the 3000 milliseconds below the whole time
  // the sign-out is given.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const signingOut = session.signOut({ silentMode: true });
  await jest.advanceTimersByTimeAsync(3000);
  jest.useRealTimers();
  await signingOut;
  expect(userOf(session)).toBeUndefined();
  expect(unregisterDeviceWithPreviousUserId).toHaveBeenCalledTimes(1);

  await signInAs(session, Robin);
  // The first call never finished, so the purge is owed and is made up for when Robin signs in.
  expect(purge).toHaveBeenCalledTimes(2);
});

test('an application that is ended on the logout page starts signed out, with nothing left', async () => {
  const session = await launch();
  await signInAs(session, Alex);
  // The opening for the sign-in is forgotten first. Otherwise the wait below would end at once,
  // before the logout page is reached.
  openBrowser.mockClear().mockReturnValueOnce(new Promise(() => {}));
  void session.signOut();
  await until(() => openBrowser.mock.calls.length > 0);

  // The first sign-out still hangs on its page, so the new launch has to find out from what is
  // stored that the session is over.
  expect(userOf(await launch())).toBeUndefined();
  expect(secrets.size).toBe(0);
  // Counted over both launches: the device is unregistered once, neither forgotten nor repeated.
  expect(unregisterDeviceWithPreviousUserId).toHaveBeenCalledTimes(1);
});
