import { button } from '../support/steps';
import { Alex, Robin, expect, test } from '../support/test';
import { expectNothingLeft, subscription } from './steps';

test('every row leads to a page that answers, and each screen has an address', async ({
  page,
  openSignedIn,
}) => {
  async function expectPage(row: string, heading: string) {
    const opened = page.waitForEvent('popup');
    await button(page, row).click();
    await expect((await opened).getByRole('heading', { name: heading })).toBeVisible();
    await (await opened).close();
  }
  await openSignedIn();
  await button(page, 'Settings').click();
  await expect(page.getByText('alex-rivers@example.com')).toBeVisible();
  await expect(page).toHaveURL('/account/settings');
  await expect(page.getByText('DEV Build')).toHaveCount(0);
  for (const row of ['Account settings', 'Terms of service', 'Privacy Policy']) await expectPage(row, row);

  await button(page, 'Notifications').click();
  // "Log out" lies beneath.
  await page.getByRole('alertdialog', { name: 'Notifications' }).getByRole('button').dblclick();

  await button(page, 'Help').click();
  await expect(page).toHaveURL('/account/settings/help');
  await expectPage('FAQ', 'Help centre');
  await expectPage('Customer support', 'Contact us');
  await page.reload();
  await button(page, 'Back').click();
  await button(page, 'Plans & credits').click();
  await expectPage('Manage Mastering Advanced', 'Your plans');
});

test('credits are asked for at every opening, and a failure can be retried', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/account/settings/plans');
  await expect(page.getByLabel('WAV: 3 credits', { exact: true })).toBeVisible();
  await button(page, 'Back').click();

  service.control.setCredits({ userId: Alex, mp3: 'unlimited', wav: 1, hdwav: 0, samples: 333 });
  service.control.fail({ name: 'GetAccountInformation', error: 'Down', times: 1 });
  await button(page, 'Plans & credits').click();
  await button(page, 'Retry').click();
  for (const row of ['MP3: Unlimited', 'WAV: 1 credit', 'HD-WAV: 0 credits'])
    await expect(page.getByLabel(row, { exact: true })).toBeVisible();
  await expect(page.getByText('333 credits')).toBeVisible();
});

test('unknown plans, absent dates and no credits are told plainly', async ({
  page,
  service,
  openSignedIn,
}) => {
  const next = (code: string) => ({
    next: { code, billingCommitment: 'Yearly', startDate: '2031-05-14T12:00:00Z' },
  });
  const subscriptions = [
    subscription('Subscribed', 'constructor'),
    subscription('Cancelling', 'mastering-pro'),
    subscription('Downgrading', 'studio-pro', next('studio-essentials')),
    subscription('Downgrading', 'distribution-pro', next('retired')),
  ];
  service.control.setSubscriptions({ userId: Robin, subscriptions });
  await openSignedIn('/account/settings/plans', Robin);

  await expect(page.getByRole('button', { name: /^Manage/ })).toHaveCount(3);
  await expect(page.getByText(/^Your /)).toHaveText([
    'Your Studio Essentials (Yearly) will start on May 14, 2031.',
  ]);
  await expect(page.getByText('Unlimited distribution')).toHaveCount(1);
  await expect(page.getByText("You don't have any Mastering credits")).toBeVisible();
  await expect(page.getByText("You don't have any Sample credits")).toBeVisible();
  await expect.poll(() => service.control.logs({ message: 'Unknown plan code' }).length).toBeGreaterThan(0);
});

test('logging out on a slow line shows that it is under way', async ({ page, service, openSignedIn }) => {
  await openSignedIn('/account/settings');
  service.control.fail({ name: 'logout', delayMs: 3000 });
  await button(page, 'Log out').click();
  await expect(button(page, 'Log out')).toHaveAttribute('aria-busy', 'true');
  await expect(button(page, 'Log in')).toBeVisible();
});

for (const isOffline of [false, true]) {
  test(`two quick presses log out once and leave nothing, ${isOffline ? 'offline' : 'online'}`, async ({
    page,
    context,
    service,
    openSignedIn,
  }) => {
    let logoutPages = 0;
    page.on('popup', () => logoutPages++);
    await openSignedIn();
    await button(page, 'Settings').click();
    await button(page, 'Log out').waitFor();
    await context.setOffline(isOffline);
    await button(page, 'Log out').dblclick();
    await expectNothingLeft(page, service);
    await page.waitForTimeout(1200);
    expect(logoutPages).toBeLessThanOrEqual(1);
  });
}
