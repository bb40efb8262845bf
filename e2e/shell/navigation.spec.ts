import type { Page } from '@playwright/test';
import { expect, test } from '../support/test';
import { watchRedraws } from '../support/redraws';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('the application opens on the tab where it was left, and on the library when that makes no sense', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await tab(page, 'Sessions').click();
  await page.goto('/');
  await expect(title(page, 'Sessions')).toBeVisible();

  await page.addInitScript(() => localStorage.setItem('Last_Open_Screen', 'Settings'));
  await page.goto('/');
  await expect(title(page, 'Library')).toBeVisible();
});

for (const [path, screen, leave] of [
  ['/library/folder/demos', 'Demos', 'Back'],
  ['/library/album/first-light', 'First Light', 'Back'],
  ['/messages/to', 'New message', 'Back'],
  ['/messages/acceptInvitation?userId=robin-hale', 'Invitation', 'Back'],
  ['/messages/some-channel', 'Conversation', 'Back'],
  ['/projects/some-project?publicToken=a&privateToken=b', 'Project', 'Back'],
  ['/account/settings/delete-account?token=c', 'Settings', 'Close'],
] as const) {
  test(`${path} opens with the home tabs underneath, also after a reload`, async ({ page, openSignedIn }) => {
    await openSignedIn(path);
    await expect(title(page, screen)).toBeVisible();
    await page.reload();
    await expect(title(page, screen)).toBeVisible();
    await page.getByRole('button', { name: leave, exact: true }).click();
    await expect(page.getByText('Track 01')).toBeVisible();
  });
}

test('links to tabs open them; unknown and malformed ones open the library', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  for (const [path, screen] of [
    ['/projects', 'Messenger'],
    ['/sessions', 'Sessions'],
    ['/open-mobile-app-or-redirect-to-store?tab=releases&screen=trends', 'Releases'],
    ['/no/such/place', 'Library'],
    ['/library/folder/%E0%A4%A', 'Library'],
  ] as const) {
    await page.goto(path);
    await expect(title(page, screen), path).toBeVisible();
  }
});

test("the browser's buttons and the hardware back button walk the screens", async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await tab(page, 'Messages').click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(title(page, 'Settings')).toBeVisible();

  await page.goBack();
  await expect(title(page, 'Settings')).toBeHidden();
  await expect(page).toHaveURL('/messages');
  await page.goForward();
  await expect(title(page, 'Settings')).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(page).toHaveURL('/messages');
  await page.keyboard.press('Escape');
  await expect(tab(page, 'Library')).toHaveAttribute('aria-selected', 'true');
});

test('a change between two tabs redraws no row of the library', async ({ page, openSignedIn }) => {
  const redrawsDuring = await watchRedraws(page);
  await openSignedIn();
  await expect(page.getByText('Track 01')).toBeVisible();
  await tab(page, 'Messages').click();
  await expect(title(page, 'Messenger')).toBeVisible();

  const redraws = await redrawsDuring(async () => {
    await tab(page, 'Sessions').click();
    await expect(title(page, 'Sessions')).toBeVisible();
  });
  expect(redraws.length).toBeGreaterThan(0);
  expect(redraws.filter(({ testIds }) => testIds.includes('library-row'))).toEqual([]);
});

test('a screen whose code cannot be fetched says so, and opens when the network is back', async ({
  page,
  context,
  openSignedIn,
}) => {
  await openSignedIn();
  await expect(page.getByText('Track 01')).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Looks like you’re offline').filter({ visible: true })).toBeVisible();

  await context.setOffline(false);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
});
