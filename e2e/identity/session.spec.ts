/*
 * Browser tests of how a user gets into the app, stays in through reloads, lost networks and due
 * tokens, and is put out once the session is refused. The page is driven like a user would, while
 * service.control makes requests fail, revokes sessions, cuts sockets and tells which requests
 * arrived. Tests about a signed-in user start with openSignedIn; the others go through the
 * provider's window with openSignInPage or continueAs. Faults are set before the step that should
 * meet them, because the app sends its requests on its own as soon as that step is done.
 */
import { outwait } from '../support/outwait';
import { drawInPhoneFont } from '../support/phoneFont';
import { Alex, Robin, expect, test } from '../support/test';
import { continueAs, letTwoHoursPass, openSignInPage } from './signIn';

test('a newcomer cancels, meets an error of the identity provider, and then signs up', async ({
  page,
  service,
}) => {
  // The clock goes in before the page loads, so that timers the app sets from its start are under
  // the test's control.
  await page.clock.install();
  await page.goto('/');
  const [logIn, signUp] = [
    page.getByRole('button', { name: 'Log in' }),
    page.getByRole('button', { name: 'Sign up' }),
  ];

  const cancelled = await openSignInPage(page);
  // While the provider's window is open the pressed button is busy and the other is disabled, so a
  // second sign-in can't be started beside the first.
  await expect(logIn).toHaveAttribute('aria-busy', 'true');
  await expect(signUp).toBeDisabled();
  // The window may be gone before the press has been reported.
  await cancelled
    .getByRole('button', { name: 'Cancel' })
    .click()
    .catch(() => expect(cancelled.isClosed()).toBe(true));
  await expect(signUp).toBeEnabled();
  // Cancelling is a choice of the user, not an error, so it leaves no message.
  await expect(page.getByRole('alert')).toHaveCount(0);

  const refused = await openSignInPage(page, 'Sign up');
  await expect(refused.getByRole('heading')).toHaveText('Sign up for TAVRO');
  await refused.getByLabel('Error code').selectOption('two_factor_required');
  await refused.getByRole('button', { name: 'Answer with this error code' }).click();
  await expect(page.getByRole('alert')).toContainText('Two factor authentication is required. Try again.');

  await continueAs(page, 'Robin Hale', 'Sign up');
  await expect(page.getByRole('tab', { name: 'Library' })).toBeVisible();
  // The event may arrive later than the screen. toMatchObject compares the length of an array too,
  // so exactly one click is expected although the window was opened three times: cancelled,
  // refused and used.
  await outwait(page, () =>
    expect(service.control.analytics({ event: 'CTA Clicked' })).toMatchObject([
      { userId: Robin, properties: { cta_goal: 'Sign Up', interaction_source: 'Authentication Screen' } },
    ]),
  );
});

test('a request that is lost on the way doesn’t cost the sign-in', async ({ page, service }) => {
  await page.goto('/');
  // Each of the three requests is lost once. The test doesn't press again, so the track shows only
  // if the app repeats them itself.
  for (const name of ['token', 'ReconcileUser', 'CurrentUser'])
    service.control.fail({ name, network: true, times: 1 });
  await continueAs(page, 'Alex Rivers');
  await expect(page.getByText('Track 02')).toBeVisible();
});

test('a start without a network keeps the user, although the token is due', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await expect(page.getByTestId('library-row').first()).toBeVisible();

  const backend = /core-bff|oauth2/;
  await page.route(backend, (route) => route.abort());
  // With expiresIn at 0 the stored token is due at once, while the spread keeps the rest of the
  // record. sessionStorage outlives the reload, so the app starts with this record.
  await page.evaluate(() => {
    const record = JSON.parse(sessionStorage.getItem('v2-authTokensOnly')!) as object;
    sessionStorage.setItem('v2-authTokensOnly', JSON.stringify({ ...record, expiresIn: 0 }));
  });
  await page.reload();
  // The screen of a signed-in user shows although the renewal and the backend were both cut off: a
  // lost network is not taken for a refusal.
  await expect(page.getByRole('tab', { name: 'Library' })).toBeVisible();

  // Away first, or this page's own retries would renew the token too.
  await page.goto('about:blank');
  await page.unroute(backend);
  await page.goto('/');
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  // The aborted requests never reached the service, so the one counted here is the renewal after
  // the network came back.
  expect(service.control.requests({ name: 'token' })).toHaveLength(1);
});

test('a token that runs out in a tunnel is told as a lost network, and the session goes on after it', async ({
  page,
  context,
  openSignedIn,
}) => {
  await openSignedIn();
  await expect(page.getByText('Track 01')).toBeVisible();
  // Offline comes first, so that no request can renew the token between the two steps.
  await context.setOffline(true);
  await letTwoHoursPass(page);
  await page.getByText('Demos').click();
  await expect(page.getByText('Looks like you’re offline').filter({ visible: true })).toBeVisible();

  await context.setOffline(false);
  // The block is repeated until it passes, and its short timeouts let a failed round end soon. The
  // click has one of its own because the button can vanish between the check and the press.
  await expect(async () => {
    // The list may have mended itself when the socket came back.
    const retry = page.getByRole('button', { name: 'Retry' });
    if (await retry.isVisible()) await retry.click({ timeout: 1000 });
    await expect(page.getByText('Rough Idea')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(page.getByText('Your session has expired.')).toHaveCount(0);
});

test('a session that is refused in use ends with a word, and the next user sees nothing of it', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.configure({ build: { isDevBuild: true } });
  service.control.setFeatureFlags({ userId: Alex, flags: { MB_FeatureFlagForTest: true } });
  await openSignedIn('/feature-flags');
  await expect(page.getByText('FeatureFlagForTest: ✅')).toBeVisible();

  // The refusal is met when the token is renewed, so revoking has to go together with making the
  // token due.
  service.control.revokeSessions({ userId: Alex });
  // Two hours pass and the button is pressed in one step, or another request might find the token due first.
  await page
    .getByRole('button', { name: 'Reset and reload feature flags' })
    .evaluate((button: HTMLElement) => {
      // The old function is taken out first, since a replacement that read Date.now again would
      // call itself without end.
      const { now } = Date;
      Date.now = () => now() + 2 * 3600_000;
      button.click();
    });
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
  // Keys such as "v2-authTokensOnly" match the pattern, and none may be left for the next user.
  const stored = await page.evaluate(() => Object.keys(sessionStorage));
  expect(stored.filter((key) => /^v\d-/.test(key))).toEqual([]);

  await continueAs(page, 'Robin Hale');
  await expect(page.getByRole('tab', { name: 'Library' })).toBeVisible();
  await expect(page.getByText('Reset and reload feature flags')).toHaveCount(0);
  // The header of the latest request is polled, as it may not have been sent yet. The flag that
  // was set for Alex must be missing from it.
  await expect
    .poll(
      () =>
        service.control.requests({ name: 'GetAccountInformation' }).at(-1)?.headers['x-tavro-featureflags'],
    )
    .toBe('{"MB_DistributionEarnings":true,"D_TikTokTrendsMobile":true}');
  await expect(page.getByTestId('library-row')).toHaveCount(0);
});

test("a developer's override outlasts a reload and travels with requests, until it is reset", async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.configure({ build: { isDevBuild: true } });
  await openSignedIn('/feature-flags');
  // A locator is looked up anew at every use, so this one also finds the switch after the reload.
  const studio = page.getByRole('switch', { name: 'E_StudioAI' });
  await studio.click();
  await expect(page.getByText('⚠️ Overridden locally')).toBeVisible();

  await page.reload();
  await expect(studio).toBeChecked();
  await page.getByRole('button', { name: 'Reset and reload feature flags' }).click();
  await expect(studio).not.toBeChecked();
  // The latest request for flags still carried the override, though the switch is off afterwards.
  expect(
    service.control.requests({ name: 'FeatureFlags' }).at(-1)?.headers['x-tavro-featureflags'],
  ).toContain('"E_StudioAI":true');
});

test('a socket that was cut comes back with a renewed token, and live changes arrive again', async ({
  page,
  service,
  openSignedIn,
}) => {
  const subscriptions = () => service.control.received().subscriptions?.length ?? 0;
  await openSignedIn();
  await expect(page.getByText('Track 01')).toBeVisible();
  // There has to be a live subscription before the socket is cut, or its return would prove
  // nothing.
  await expect.poll(subscriptions).toBeGreaterThan(0);

  // The first attempt meets an identity provider that can't be reached.
  service.control.fail({ name: 'token', network: true, times: 2 });
  await letTwoHoursPass(page);
  service.control.dropSockets();
  // Added right after the cut, so its row depends on the app catching up when it is back. The
  // second item below then tests the live events themselves.
  service.control.addItem({ name: 'Made in the tunnel' });
  await expect(page.getByText('Made in the tunnel')).toBeVisible();

  service.control.addItem({ name: 'Made afterwards' });
  await expect(page.getByText('Made afterwards')).toBeVisible();
  // Two renewals lost on the way and one that succeeds make three; lost ones are counted by the
  // service as well.
  expect(service.control.requests({ name: 'token' })).toHaveLength(3);
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a small phone shows the whole welcome without scrolling', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/');
  await drawInPhoneFont(page);
  // A ratio of 1 asks for the whole logo within the screen, while 0.9 lets a tenth of the tab be
  // cut off.
  await expect(page.getByRole('img', { name: 'TAVRO' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('tab', { name: 'Collaborate' })).toBeInViewport({ ratio: 0.9 });
});
