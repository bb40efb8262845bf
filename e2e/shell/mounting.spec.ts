import type { Page } from '@playwright/test';
import { watchRedraws } from '../support/redraws';
import { button, tab } from '../support/steps';
import { expect, test } from '../support/test';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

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

test('a sheet opens and closes without redrawing another tab or a row', async ({ page, openSignedIn }) => {
  const redrawsDuring = await watchRedraws(page);
  await openSignedIn('/sessions');
  await expect(page.getByText('MY ROOMS')).toBeVisible();
  // The badge's arrival draws the tabs again.
  await expect(tab(page, 'unread')).toBeVisible();
  await tab(page, 'Library').click();
  await expect(page.getByText('Track 01')).toBeVisible();

  const redraws = await redrawsDuring(async () => {
    await button(page, 'Sort and filter').click();
    await expect(button(page, 'Apply')).toBeInViewport();
    await page.keyboard.press('Escape');
    await expect(button(page, 'Apply')).toHaveCount(0);
  });
  expect(redraws.length).toBeGreaterThan(0);
  expect(redraws.filter(({ text, rowText }) => rowText ?? text.includes('MY ROOMS'))).toEqual([]);
});

test('providers and layouts mount once, wherever the user goes', async ({ page, service, openSignedIn }) => {
  // A development build has the most reasons to rearrange them.
  service.control.configure({ build: { isDevBuild: true } });
  await openSignedIn();
  const firstRow = await page.getByText('Track 01').elementHandle();

  for (const name of ['Messages', 'Releases', 'Library']) await tab(page, name).click();
  await page.getByText('Demos').click();
  await button(page, 'Back').click();
  await button(page, 'Sort and filter').click();
  await expect(button(page, 'Apply')).toBeInViewport();
  await page.keyboard.press('Escape');
  await button(page, 'Settings').click();
  await button(page, 'Close').click();
  await expect(page.getByText('Track 01')).toBeVisible();

  // Anything above the row that had mounted again would have taken it out of the page.
  expect(await firstRow!.evaluate((element) => element.isConnected)).toBe(true);
  const askedAtMount = ['CurrentUser', 'FeatureFlags', 'IsAppOutdated'];
  expect(askedAtMount.map((name) => service.control.requests({ name }).length)).toEqual([1, 1, 1]);
});
