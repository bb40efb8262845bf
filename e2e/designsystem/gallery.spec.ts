import type { Locator, Page } from '@playwright/test';
import { watchRedraws } from '../support/redraws';
import { expect, test } from '../support/test';

test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

const section = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const moving = (indicator: Locator) => indicator.locator('> div');
const transformOf = (part: Locator) => part.evaluate((element) => getComputedStyle(element).transform);
const widthOf = async (part: Locator) => (await part.boundingBox())?.width ?? 0;

test('spinners and bars move without redrawing anything', async ({ page, openSignedIn }) => {
  const redrawsDuring = await watchRedraws(page);
  await openSignedIn('/catalogue?story=fixtures-journeys--controls');
  await expect(page.getByText('Selected: medium')).toBeVisible();
  const progress = section(page, 'Progress');
  const running = await progress.getByRole('progressbar', { name: 'Loading' }).all();
  const fedBar = progress.getByRole('progressbar', { name: 'Progress' }).last();
  expect(running).toHaveLength(6);

  const redraws = await redrawsDuring(async () => {
    for (const part of running.map(moving)) {
      const before = await transformOf(part);
      await expect.poll(() => transformOf(part)).not.toBe(before);
    }
    // A bare click: a pointer would redraw the button itself, for its pressed look.
    await progress.getByRole('button', { name: 'Advance' }).dispatchEvent('click');
    await expect.poll(async () => (await widthOf(moving(fedBar))) / (await widthOf(fedBar))).toBeCloseTo(0.5);
  });
  expect(redraws.filter(({ testIds }) => testIds.includes('gallery'))).toEqual([]);

  const afterChoice = await redrawsDuring(() => page.getByRole('tab', { name: 'High' }).click());
  expect(afterChoice.map(({ text }) => text)).toContain('Selected: high');
});

test('the error view follows the network', async ({ page, context, openSignedIn }) => {
  await openSignedIn('/catalogue?story=fixtures-journeys--controls');
  const states = section(page, 'States');
  await expect(states.getByText('Something went wrong')).toBeVisible();

  await context.setOffline(true);
  await expect(states.getByText('Looks like you’re offline')).toBeVisible();
  await expect(states.getByRole('button', { name: 'Reload' })).toBeVisible();

  await context.setOffline(false);
  await expect(states.getByRole('button', { name: 'Retry' })).toBeVisible();
});

test('controls are found by their words and react where they are drawn', async ({ page, openSignedIn }) => {
  await openSignedIn('/catalogue?story=fixtures-journeys--controls');
  await expect(section(page, 'Buttons').getByRole('button', { name: 'Upload', exact: true })).toBeVisible();

  const text = section(page, 'Text');
  await text.getByText('a bold word').click();
  await text.getByRole('link', { name: 'a link' }).click();
  await expect(text).toContainText('pressed 1 times');
  await expect(text.getByText('ake.wav', { exact: true })).toBeVisible();

  const high = page.getByRole('tab', { name: 'High' });
  await high.click();
  const leftOf = async (part: Locator) => Math.round((await part.boundingBox())?.x ?? NaN);
  const highlight = page.getByTestId('ButtonGroupElements-foreground').locator('../..');
  await expect.poll(() => leftOf(highlight)).toBe(await leftOf(high));

  const search = section(page, 'List search');
  await search.getByRole('button', { name: 'Clear search' }).first().click();
  await expect(search.getByText('No matching results')).toBeHidden();
  await search.getByRole('searchbox', { name: 'Search' }).first().fill('dawn');
  await expect(search.getByText('No matching results')).toBeVisible();
});
