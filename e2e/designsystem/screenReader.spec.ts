import type { Page } from '@playwright/test';
import { button, entry, sheet } from '../support/steps';
import { expect, test } from '../support/test';
import { dialog, test as galleryTest, trigger } from './sheets/gallery';

/** Asked of the browser itself: the locators know nothing of what is inert. */
async function isSpoken(page: Page, name: string) {
  const { nodes } = await (await page.context().newCDPSession(page)).send('Accessibility.getFullAXTree');
  return nodes.some((node) => !node.ignored && node.name?.value === name);
}

test('a sheet hides the screen behind it, takes the focus and gives it back', async ({
  page,
  openSignedIn,
}) => {
  const opener = button(page, 'More actions for Demos');
  await openSignedIn();
  await opener.press('Enter');
  await expect(sheet(page, 'Actions')).toBeFocused();
  expect([await isSpoken(page, 'Archive'), await isSpoken(page, 'Rename')]).toEqual([false, true]);

  await entry(page, 'Rename').press('Enter');
  await expect(sheet(page, 'Rename').getByRole('textbox')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  expect(await isSpoken(page, 'Archive')).toBe(true);
});

galleryTest('of several layers only the top one is spoken', async ({ page }) => {
  const spoken = () => Promise.all(['Save', 'On top'].map((name) => isSpoken(page, name)));
  await trigger(page, 'Open form');
  await expect.poll(spoken).toEqual([true, false]);
  await trigger(page, 'Open stacked');
  await expect(dialog(page, 'stacked')).toBeFocused();
  await expect.poll(spoken).toEqual([false, true]);
  await trigger(page, 'Open dialog');
  await expect(page.locator('[aria-modal]')).toBeFocused();
  await expect.poll(spoken).toEqual([false, false]);
  expect(await isSpoken(page, 'Open form')).toBe(false);
});
