import type { Page } from '@playwright/test';
import { outwait } from '../support/outwait';
import { button, entry, expectTitle, sheet } from '../support/steps';
import { expect, test } from '../support/test';

/** Most of what a later screen stands on. Its own script is small, and may be there long before. */
const Shared = /\/__common-/;
const Sheets = /\/sheets-/;

async function holdScripts(page: Page, scripts: RegExp) {
  let release!: () => void;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(scripts, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test('a screen that is left and opened again while its code loads still opens', async ({
  page,
  openSignedIn,
}) => {
  const release = await holdScripts(page, Shared);
  await openSignedIn();
  await button(page, 'Settings').click();
  await page.goBack();
  await button(page, 'Settings').click();
  await expect(button(page, 'Retry')).toHaveCount(0);
  release();
  await expect(button(page, 'Log out')).toBeVisible();
});

test('a screen whose code could not be had opens with Retry', async ({ page, openSignedIn }) => {
  let isCut = true;
  await page.route(Shared, (route) => (isCut ? route.abort() : route.continue()));
  await openSignedIn('/account/settings');
  await button(page, 'Retry').click();
  await expect(button(page, 'Retry')).toBeVisible();
  isCut = false;
  await button(page, 'Retry').click();
  await expect(button(page, 'Log out')).toBeVisible();
});

test('a screen whose code waits on a dead line gives up, and opens with Retry', async ({
  page,
  openSignedIn,
}) => {
  await page.clock.install();
  let isDead = true;
  await page.route(Shared, (route) => (isDead ? undefined : route.continue()));
  await openSignedIn('/account/settings');
  await outwait(page, () => expect(button(page, 'Retry')).toBeVisible({ timeout: 100 }));
  isDead = false;
  await button(page, 'Retry').click();
  await expect(button(page, 'Log out')).toBeVisible();
});

test('a sheet whose code comes late opens only where it was asked for', async ({ page, openSignedIn }) => {
  const release = await holdScripts(page, Sheets);
  await openSignedIn();
  await button(page, 'Add').click();
  await entry(page, 'Folder').click();
  await page.keyboard.press('Escape');
  await page.getByText('Demos', { exact: true }).click();
  await expectTitle(page, 'Demos');
  await button(page, 'Sort and filter').click();
  release();
  await expect(sheet(page, 'Sort and filter')).toBeVisible();
  await expect(sheet(page, 'Create folder')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await page.goBack();
  await button(page, 'Add').click();
  await entry(page, 'Folder').click();
  await expect(sheet(page, 'Create folder')).toBeVisible();
});
