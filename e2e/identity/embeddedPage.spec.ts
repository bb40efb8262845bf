/*
 * Tests a web page embedded in the application through a story of the catalogue: it gets the
 * user's sign-in over a bridge, its links are sorted by where they lead, and a page that fails or
 * never reports back ends in an error with a retry. The test page has buttons named after the
 * bridge's messages, and its greeting shows that the sign-in came through.
 */
import { expect, test } from '../support/test';

const Greeting = 'Hello Alex Rivers, from MobileAppWebView.';

// Set before each test opens the catalogue. The void drops the call's result, so that the hook
// returns nothing.
test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

test("a page of another origin borrows the user's sign-in, and is kept from wandering off", async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/catalogue?story=fixtures-journeys--embedded-page');
  await page.getByRole('button', { name: 'Open the test page' }).click();
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText(Greeting)).toBeVisible();
  expect(service.control.requests({ name: 'bridgeTestPage' })[0]?.url).toMatch(/\/first\?ajs_aid=[\w-]+$/);
  await frame.getByRole('button', { name: 'AuthIsAuthenticated' }).click();
  await expect(frame.getByText('AuthIsAuthenticated: true')).toBeVisible();

  // The wait spans both clicks and takes the first window that opens. If the application link
  // opened one as well, the heading would not be 'Outside'.
  const tab = page.waitForEvent('popup');
  await frame.getByRole('link', { name: 'Application link' }).click();
  await frame.getByRole('link', { name: 'Outside link' }).click();
  await expect((await tab).getByRole('heading')).toHaveText('Outside');
  await (await tab).close();

  await frame.getByRole('link', { name: 'Inside link' }).click();
  await expect(frame.getByRole('heading')).toHaveText('Bridge test: second');
  // The greeting again, now on the second page: the bridge has to work after a move within the
  // frame too.
  await expect(frame.getByText(Greeting)).toBeVisible();
  await frame.getByRole('button', { name: 'NavigateBack' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a page that fails or stays silent ends in an error, and a retry forwards its console', async ({
  page,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn('/catalogue?story=fixtures-journeys--embedded-page');
  const section = page.getByRole('region', { name: 'Embedded page' });
  const retry = section.getByRole('button', { name: 'Retry' });

  // Fails one request only, so the retry gets the page.
  service.control.fail({ name: 'bridgeTestPage', status: 503 });
  await section.getByRole('button', { name: 'Open the test page' }).click();
  await retry.click();
  await expect(page.frameLocator('iframe').getByText(Greeting)).toBeVisible();
  const forwarded = () => JSON.stringify(service.control.logs({ message: '[TavroAppWebview] onMessage' }));
  await expect.poll(forwarded).toMatch(/Received response from mobile[^}]*AuthGetAccessToken/);

  await section.getByRole('button', { name: 'Open a silent page' }).click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'AuthInit' })).toBeAttached();
  // The silent page has loaded by now, but the error must wait for the time limit, which the
  // twenty seconds below run past.
  await expect(retry).toHaveCount(0);
  await page.clock.fastForward(20_000);
  await expect(retry).toBeVisible();
});
