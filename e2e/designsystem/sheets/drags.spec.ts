import type { Page } from '@playwright/test';
import { button } from '../../support/steps';
import { expect } from '../../support/test';
import { centreOf } from '../../support/touch';
import { dialog, test, trigger } from './gallery';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

const topOf = async (page: Page, name: string) => (await dialog(page, name).boundingBox())?.y;

/** Gives the height at which the finger now holds the sheet's handle. */
async function openAndGrab(page: Page, name: string) {
  await button(page, `Open ${name}`).click();
  await expect(dialog(page, name)).toBeInViewport({ ratio: 0.5 });
  await dialog(page, name).hover();
  const y = (await topOf(page, name))! - 15;
  await page.mouse.move(195, y);
  await page.mouse.down();
  return y;
}

for (const name of ['stacked', 'blocked']) {
  test(`the ${name} sheet goes when it is dismissed under a finger, and comes again`, async ({ page }) => {
    const y = await openAndGrab(page, name);
    await page.mouse.move(195, y - 30, { steps: 5 });
    await trigger(page, `Close ${name}`);
    await page.mouse.move(195, y - 80, { steps: 10 });
    await page.mouse.up();
    await expect(page.getByTestId(`${name}-owner`)).toHaveText('closed, 1×');
    await expect(dialog(page, name)).toHaveCount(0);

    await button(page, `Open ${name}`).click();
    await expect(dialog(page, name)).toBeInViewport();
  });
}

test('letting go of a menu that was dragged by a row does not press that row', async ({ page }) => {
  await button(page, 'Open menu').click();
  const row = button(dialog(page, 'Actions'), 'Delete');
  await row.hover();
  const { x, y } = await centreOf(row);
  await page.mouse.down();
  await page.mouse.move(x, y + 15, { steps: 5 });
  await page.mouse.up();
  await expect(dialog(page, 'Actions')).toBeInViewport({ ratio: 0.5 });
  await row.click();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(dialog(page, 'Confirm')).toBeVisible();
});

test('a blocked sheet does not follow a drag', async ({ page }) => {
  const y = await openAndGrab(page, 'blocked');
  await page.mouse.move(195, y + 90, { steps: 10 });
  expect(await topOf(page, 'blocked')).toBeCloseTo(y + 15, -1);
});

test('a dismissal ends although no frame is drawn, as in a hidden tab', async ({ page }) => {
  await openAndGrab(page, 'stacked');
  await page.mouse.up();
  await page.evaluate(() => void (window.requestAnimationFrame = () => 0));
  await trigger(page, 'Close stacked');
  await expect(page.getByTestId('stacked-owner')).toHaveText('closed, 1×');
  await expect(dialog(page, 'stacked')).toHaveCount(0);
});
