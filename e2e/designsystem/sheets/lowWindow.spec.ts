import type { Locator } from '@playwright/test';
import { button } from '../../support/steps';
import { expect } from '../../support/test';
import { dialog, test, trigger } from './gallery';

const edgesOf = async (part: Locator) => {
  const { y, height } = (await part.boundingBox())!;
  return { top: y, bottom: y + height };
};

test('a footer covers none of its sheet’s content', async ({ page }) => {
  await trigger(page, 'Open stacked');
  const sheet = dialog(page, 'stacked');
  const footer = page.getByText('A footer stays at the bottom.');
  await expect(footer).toBeInViewport({ ratio: 1 });
  await expect
    .poll(async () => (await edgesOf(footer)).top - (await edgesOf(sheet.getByText('It also has'))).bottom)
    .toBeGreaterThan(16);
});

// A browser has no setting for the size of text alone. A low window leaves as little room.
test('the buttons of a sheet or a dialog that outgrows the window are reached by scrolling', async ({
  page,
}) => {
  await page.setViewportSize({ width: 400, height: 200 });
  for (const [opener, heading, action] of [
    ['Open form', 'Rename', 'Save'],
    ['Open dialog', 'Audio quality', 'Got it'],
  ] as const) {
    await trigger(page, opener);
    await page.getByRole('heading', { name: heading }).hover();
    await expect(async () => {
      await page.mouse.wheel(0, 300);
      await expect(button(page, action)).toBeInViewport({ ratio: 0.95, timeout: 500 });
    }).toPass();
    await button(page, action).click();
    await expect(button(page, action)).toBeHidden();
  }
});
