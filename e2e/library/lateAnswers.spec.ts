import type { Page } from '@playwright/test';
import { button, choose, entry, holdRequests, openMenu, sheet } from '../support/steps';
import { expect, test } from '../support/test';

async function saveFolder(page: Page) {
  await button(page, 'Add').click();
  await entry(page, 'Folder').click();
  await page.getByPlaceholder('Enter folder name').fill('Late');
  await button(page, 'Save').click();
}

for (const [operation, begin] of [
  ['createFolder', saveFolder],
  ['createReleaseDraft', (page: Page) => choose(page, 'First Light', 'Release')],
] as const) {
  test(`a late answer to ${operation} leaves alone a user who has gone on`, async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn();
    const release = await holdRequests(page, operation);
    await begin(page);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    await openMenu(page, 'Track 01');

    const answer = page.waitForResponse((response) => {
      const request = response.request();
      return request.url().includes('core-bff') && !!request.postData()?.includes(operation);
    });
    release();
    await (await answer).finished();
    await entry(page, 'Rename').click();
    await expect(sheet(page, 'Rename')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('tab', { name: 'Library' })).toBeVisible();
  });
}
