import type { Page } from '@playwright/test';
import { expect, test } from '../support/test';

const story = (page: Page) => page.getByTestId('story');
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.describe('in a development build', () => {
  test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

  test('a story is edited, pressed and chosen on a phone, and has an address', async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue');
    await expect(button(page, 'Click me')).toHaveCount(5);

    await tab(page, 'Controls').click();
    await page.getByRole('textbox', { name: 'title' }).fill('Bounce');
    await expect(button(page, 'Bounce')).toHaveCount(5);
    await button(page, 'RESET').click();

    await tab(page, 'Actions').click();
    await button(page, 'Click me').first().dblclick();
    await expect(page.getByText('On press (2)')).toBeVisible();
    await button(page, 'CLEAR').click();
    await expect(page.getByText('On press')).toBeHidden();

    await tab(page, 'Stories').click();
    await button(page, 'Avatar').click();
    await page.getByRole('link', { name: 'No Image Square' }).click();
    await page.reload();
    await expect(story(page)).toHaveText('TA');

    await tab(page, 'Controls').click();
    await page.getByRole('textbox', { name: 'size' }).fill('large');
    expect((await story(page).locator('> * > *').boundingBox())?.width).toBe(64);
  });

  test('what a story has opened goes with the catalogue', async ({ page, openSignedIn }) => {
    await openSignedIn('/catalogue?story=core-components-modal--default');
    await button(page, 'Open').click();
    await expect(page.getByText('CHILDREN')).toHaveCount(1);
    await page.locator('[aria-label="Close"]').first().dispatchEvent('click');
    await expect(page.getByTestId('library-row').first()).toBeVisible();
    await expect(page.getByText('CHILDREN')).toBeHidden();
  });
});

test('in a release its address leads to the library', async ({ page, openSignedIn }) => {
  await openSignedIn('/catalogue');
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  await expect(story(page)).toHaveCount(0);
});
