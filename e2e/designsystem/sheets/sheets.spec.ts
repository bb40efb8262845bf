import { button, topOf } from '../../support/steps';
import { expect } from '../../support/test';
import { hold } from '../../support/turning';
import { dialog, test, trigger } from './gallery';

test('a menu leads to a confirmation, whose action ends in a toast', async ({ page }) => {
  await button(page, 'Open menu').click();
  const menu = dialog(page, 'Actions');
  await expect(menu.getByRole('button', { name: 'Not available' })).toBeDisabled();
  await menu.getByRole('button', { name: 'Take a moment' }).click();
  await expect(menu.getByRole('button', { name: 'Done' })).toBeEnabled();

  await menu.getByRole('button', { name: 'Delete' }).click();
  await expect(menu).toHaveCount(0);
  await dialog(page, 'Confirm').getByRole('button', { name: 'Delete' }).click();
  const toast = page.getByRole('alert').filter({ hasText: 'File deleted' });
  await toast.getByRole('button', { name: 'Close' }).click();
  await expect(toast).toHaveCount(0);
  await expect(dialog(page, 'Confirm')).toHaveCount(0);

  await button(page, 'Open long menu').click();
  await button(page, 'Action 20').click();
  await expect(button(page, 'Action 20')).toBeInViewport({ ratio: 0.9 });
  await page.touchscreen.tap(200, 10);
  await expect(menu).toHaveCount(0);
});

test('back closes the sheet on top, spares a blocked one, and only then leaves the screen', async ({
  page,
}) => {
  await button(page, 'Open form').click();
  await expect(page.getByRole('textbox', { name: 'Name' })).toBeFocused();
  await trigger(page, 'Open stacked');
  await expect(dialog(page, 'stacked')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(dialog(page, 'stacked')).toHaveCount(0);
  await expect(dialog(page, 'form')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('form-owner')).toHaveText('closed, 1×');

  await button(page, 'Open blocked').click();
  await expect(dialog(page, 'blocked')).toBeInViewport();
  await page.keyboard.press('Escape');
  await page.touchscreen.tap(200, 100);
  await trigger(page, 'Success toast');
  await page.getByRole('alert').filter({ hasText: 'Copied' }).getByRole('button', { name: 'Close' }).click();
  await button(page, 'Finish').click();
  await expect(page.getByTestId('blocked-owner')).toHaveText('closed, 1×');

  await page.keyboard.press('Escape');
  await expect(page.getByTestId('gallery')).toHaveCount(0);
});

test('a sheet is dragged away, and its list reaches the last row at the lower stop', async ({ page }) => {
  await button(page, 'Open list').click();
  const list = dialog(page, 'list');
  await list.getByRole('button', { name: 'Refresh' }).click();
  await expect(list.getByLabel('Refreshing')).toBeVisible();
  await expect(async () => {
    await list.getByText('Take 30').scrollIntoViewIfNeeded({ timeout: 500 });
    await expect(list.getByText('Take 30')).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();

  const { y } = (await list.boundingBox())!;
  await page.mouse.move(195, y - 15);
  await page.mouse.down();
  await page.mouse.move(195, 835, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByTestId('list-owner')).toHaveText('closed, 1×');
});

test('a step through the browser’s history takes a sheet along with its screen', async ({ page }) => {
  await button(page, 'Go to another screen').click();
  await expect(page).toHaveURL(/messages/);
  await page.goBack();
  await button(page, 'Open stacked').click();
  await expect(dialog(page, 'stacked')).toBeInViewport();

  await page.goForward();
  await expect(page.getByTestId('stacked-owner')).toHaveText('closed, 1×');
  await expect(dialog(page, 'stacked')).toHaveCount(0);
});

test('no sheet survives a change of user', async ({ page }) => {
  await button(page, 'Open confirmation').click();
  await trigger(page, 'Open stacked');
  await expect(page.getByRole('dialog')).toHaveCount(2);
  await trigger(page, 'End the session');

  const signInPage = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).click();
  await (await signInPage).getByRole('button', { name: 'Continue as Robin Hale' }).click();
  await expect(page.getByRole('button', { name: 'Log in' })).toHaveCount(0);

  // Without a reload, which would empty the stores by itself.
  await expect(async () => {
    await page.evaluate(() => {
      history.pushState(null, '', '/catalogue?story=fixtures-journeys--overlays');
      dispatchEvent(new PopStateEvent('popstate'));
    });
    await expect(page.getByTestId('gallery')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await expect(page.getByTestId('stacked-owner')).toHaveText('closed, 0×');
  await button(page, 'Open stacked').click();
  await expect(page.getByRole('dialog')).toHaveText([/On top/]);
});

test('a sheet lies where it did after the phone was turned and turned back', async ({ page }) => {
  await button(page, 'Open form').click();
  await hold(page, 'upright');
  const top = await topOf(dialog(page, 'form'));
  await hold(page, 'sideways');
  await hold(page, 'upright');
  expect(await topOf(dialog(page, 'form'))).toBe(top);
});
