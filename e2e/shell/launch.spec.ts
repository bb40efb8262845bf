import { expectToHear } from '../support/ear';
import { expect, test } from '../support/test';

test('a published update restarts the application once, before the first screen', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.publishUpdate({ updateGroup: 'autumn' });
  await openSignedIn();
  await expect(page.getByText('Track 01')).toBeVisible();
  const count = (name: string) => service.control.requests({ name }).length;
  expect([count('checkUpdate'), count('fetchUpdate'), count('myLibrary')]).toEqual([2, 1, 1]);
});

test('an update service that hangs holds the application for ten seconds and no longer', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.fail({ name: 'checkUpdate', delayMs: 600_000 });
  await page.clock.install();
  await openSignedIn();
  await expect.poll(() => service.control.requests({ name: 'checkUpdate' })).toHaveLength(1);
  await expect(page.getByText('Track 01')).toBeHidden();
  await page.clock.fastForward(10_000);
  await expect(page.getByText('Track 01')).toBeVisible({ timeout: 5000 });
});

for (const isSignedIn of [true, false]) {
  test(`an outdated version is sent to the store when signed ${isSignedIn ? 'in' : 'out'}`, async ({
    page,
    context,
    service,
    openSignedIn,
  }) => {
    service.control.requireVersion({ version: '1.0.10' });
    await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'The store' }));
    await (isSignedIn ? openSignedIn() : page.goto('/'));
    const alert = page.getByRole('alertdialog', { name: 'This application is outdated' });
    await expect(alert).toBeVisible();
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');

    const store = page.waitForEvent('popup');
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(await store).toHaveURL(/details\?id=com\.tavro\.mobile\.app$/);
  });
}

test('the new-features message waits for a played track and a second day', async ({ page, openSignedIn }) => {
  const marker = () => page.evaluate(() => localStorage.getItem('OneSignalInAppMessage_HasDisplayed'));
  await openSignedIn();
  await page.getByText('Track 01').click();
  await expectToHear(page, 1);
  await page.reload();
  await expect(page.getByText('Track 01')).toBeVisible();
  expect(await marker()).toBeNull();

  await page.evaluate(() => localStorage.setItem('Last_App_Opened_Date', 'yesterday'));
  await page.reload();
  await expect.poll(marker).toBe('V2');
});

test('a screen that throws while drawing gives way to the fallback, is reported, and Retry leads home', async ({
  page,
  service,
  openSignedIn,
}) => {
  const broken = { __typename: 'LibraryItemsFeed', items: 7, pageInfo: null };
  service.control.fail({ name: 'albumContent', times: 9, data: { albumContent: broken, albumInfo: null } });
  await openSignedIn('/library/album/first-light');
  await expect(page.getByText("An error occurred but we're working on it.")).toBeVisible();
  await expect.poll(() => service.control.crashReports().length).toBe(2);

  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Track 01')).toBeVisible();
});

test('Retry also leads out of a home tab that throws', async ({ page, service, openSignedIn }) => {
  const broken = { __typename: 'Reservation', id: '1', roomName: 'one', description: {}, url: '/rooms/one' };
  await openSignedIn();
  await page.getByRole('tab', { name: 'Sessions' }).click();
  await expect(page.getByText('Thursday mix review')).toBeVisible();
  service.control.fail({
    name: 'sessionsReservations',
    times: 9,
    data: { sessionsReservations: { __typename: 'Reservations', data: [broken] } },
  });
  await page.reload();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Track 01')).toBeVisible();
});

test('a crash that comes before the crash reporter has loaded is still reported', async ({
  page,
  service,
  pageErrors,
}) => {
  await page.route(/browserClient/, async (route) => {
    // It is also fetched ahead, which runs nothing.
    if (route.request().resourceType() !== 'script') return route.continue();
    await page.evaluate(
      () =>
        new Promise((resolve) =>
          setTimeout(() => {
            setTimeout(resolve);
            throw new Error('An early crash');
          }),
        ),
    );
    await route.continue();
  });
  await page.goto('/');
  await expect
    .poll(() => service.control.crashReports())
    .toMatchObject([{ unhandled: true, exceptions: [{ message: 'An early crash' }] }]);
  pageErrors.splice(0);
});

test('a launch that hangs is still counted and watched for crashes', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.fail({ name: 'myLibrary', delayMs: 600_000 });
  const calls = [/crashes\/sessions/, /analytics\/batch/].map((address) => page.waitForRequest(address));
  await openSignedIn();
  await Promise.all(calls);
  await expect(page.getByTestId('library-row')).toHaveCount(0);
});

test('logging out does not wait for the analytics client to load', async ({ page, openSignedIn }) => {
  await page.route(/segmentClient/, () => {});
  await openSignedIn('/account/settings');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();
});
