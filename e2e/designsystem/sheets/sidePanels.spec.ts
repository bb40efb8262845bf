import type { Locator } from '@playwright/test';
import { Tablet } from '../../support/devices';
import { button } from '../../support/steps';
import { expect } from '../../support/test';
import { dialog, test } from './gallery';

const expectBox = (locator: Locator, box: Record<string, number>) =>
  expect
    .poll(() => locator.boundingBox())
    .toMatchObject(
      Object.fromEntries(Object.entries(box).map(([side, value]) => [side, expect.closeTo(value, 0)])),
    );

test('on a phone a panel covers the window', async ({ page }) => {
  await button(page, 'Side panel view').click();
  await button(page, 'Lyrics').click();
  await expectBox(dialog(page, 'Lyrics'), { x: 0, y: 0, width: 390, height: 844 });
  await dialog(page, 'Lyrics').getByRole('button', { name: 'Close' }).click();
  await expect(dialog(page, 'Lyrics')).toHaveCount(0);
});

test('a long list stays small and keeps its place under another screen', async ({ page }) => {
  await button(page, 'Side panel navigator').click();
  const rows = page.getByTestId('take-row');
  const demo = dialog(page, 'Demonstration');
  await demo.getByText('Take 3', { exact: true }).hover();
  await page.mouse.wheel(0, -150);
  await expect(demo.getByText('Take 5001')).toBeInViewport({ ratio: 1 });

  await page.mouse.wheel(0, 62 * 20);
  await expect(demo.getByText('Take 25', { exact: true })).toBeInViewport();
  await expect(button(page, 'To the top').locator('..')).toHaveCSS('opacity', '1');
  await button(page, 'To Settings').click();
  await expect(button(page, 'To Takes')).toBeVisible();
  expect(await rows.count()).toBeLessThan(60);
  await demo.getByRole('button', { name: 'Close' }).click();
  await expect(demo.getByText('Take 25', { exact: true })).toBeInViewport();
  expect(await rows.count()).toBeLessThan(60);

  await button(page, 'To the top').click();
  await expect(demo.getByText('Take 5001')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'To the top').locator('..')).toHaveCSS('opacity', '0');
});

test.describe('on a tablet', () => {
  test.use(Tablet);

  test('a panel opens beside the main area, and the next one takes its place', async ({ page }) => {
    const panel = (name: string) => page.getByRole('region', { name, exact: true });
    await button(page, 'Side panel view').click();
    await button(page, 'Settings').click();
    await expectBox(panel('Settings'), { x: 810, width: 370 });
    await expectBox(page.getByText('Main area').locator('..'), { width: 810 });
    await button(page, 'Lyrics').click();
    await expect(panel('Settings')).toHaveCount(0);
    await button(page, 'Lyrics').click();
    await expect(panel('Lyrics')).toHaveCount(0);
    await expectBox(page.getByText('Main area').locator('..'), { width: 1180 });
  });

  test('the second screen of the navigator opens beside the first', async ({ page }) => {
    const takes = page.getByTestId('takes');
    await button(page, 'Side panel navigator').click();
    await button(page, 'To Settings').click();
    await expectBox(takes, { width: 826 });
    await button(page, 'To Lyrics').click();
    await expect(page.getByRole('heading', { name: 'Lyrics' })).toBeInViewport();
    await expect(page.getByRole('heading', { name: 'Settings' })).toHaveCount(0);
    await button(page, 'To Takes').click();
    await expectBox(takes, { width: 1180 });
  });
});
