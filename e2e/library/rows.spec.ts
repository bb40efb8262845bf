import type { Locator, Page } from '@playwright/test';
import { drawInPhoneFont } from '../support/phoneFont';
import { expectWithinLimit } from '../limits/limits';
import { miniPlayer, playTrack } from '../player/player';
import { expectToHear } from '../support/ear';
import { watchRedraws } from '../support/redraws';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { tapAgain } from '../support/tapAgain';
import { centreOf, touch } from '../support/touch';
import { row } from './actions';

const press = (page: Page, name: string) => row(page, name).getByText(name, { exact: true }).click();
const heightOf = async (area: Locator) => Math.round((await area.boundingBox())!.height);
const strips = (page: Page) => page.getByRole('button', { name: 'Master preview', exact: true });
const shareActions = (page: Page) => page.getByRole('button', { name: 'Share', exact: true });

/** Eleven points leftwards from the row's menu button, where a thumb usually starts. */
async function pathAlong(area: Locator, distance: number) {
  const { x, y, width } = (await area.boundingBox())!;
  return Array.from({ length: 11 }, (_, step) => ({ x: x + width - 30 - (distance * step) / 10, y: y + 32 }));
}

async function dragWithMouse(area: Locator, distance: number) {
  const { mouse } = area.page();
  const [start, ...rest] = await pathAlong(area, distance);
  await mouse.move(start!.x, start!.y);
  await mouse.down();
  for (const { x, y } of rest) await mouse.move(x, y);
  await mouse.up();
}

const dragWithFinger = async (area: Locator, distance: number) =>
  touch(area.page(), ...(await pathAlong(area, distance)));

test('a track whose preview is ready unfolds, one at a time, to play and to preview', async ({
  page,
  service,
  openSignedIn,
}) => {
  // With motion, the preview covers the list while the row is still folding.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const { id } = service.control.libraryItems({}).find(({ name }) => name === 'Track 01')!;
  service.control.setPreviewState({ id, state: 'Completed' });
  await openSignedIn();
  const morning = row(page, 'Morning');
  const closedHeight = await heightOf(morning);

  await press(page, 'Morning');
  await expect.poll(() => heightOf(morning)).toBe(closedHeight + 60);
  await expect(morning.getByRole('button', { expanded: true })).toBeVisible();
  await expect(miniPlayer(page)).toBeHidden();

  await press(page, 'Track 01');
  await expect.poll(() => heightOf(morning)).toBe(closedHeight);
  await button(row(page, 'Track 01'), 'Play original').click();
  await expectToHear(page, 1);
  await button(row(page, 'Track 01'), 'Pause original').click();
  await expect(button(row(page, 'Track 01'), 'Play original')).toBeVisible();

  await playTrack(page, 2);
  await expect(strips(page)).toHaveCount(0);

  await press(page, 'Morning');
  await press(page, 'Morning');
  await expect(strips(page)).toHaveCount(0);

  await press(page, 'Morning');
  await dragWithMouse(morning, 24);
  await expect(strips(page)).toHaveCount(0);
  await expect(shareActions(page)).toHaveCount(0);

  await press(page, 'Morning');
  await strips(page).click();
  await expect(page.getByRole('button', { name: 'Create master' })).toBeVisible({ timeout: 20_000 });
  await page.goBack();
  await expect.poll(() => heightOf(morning)).toBe(closedHeight);
});

for (const [hand, drag] of Object.entries({ mouse: dragWithMouse, finger: dragWithFinger })) {
  test.describe(() => {
    test.use({ hasTouch: hand === 'finger' });

    test(`a ${hand} swipes a track to share it, and presses nothing on its way`, async ({
      page,
      openSignedIn,
    }) => {
      const shared: string[] = [];
      await page.exposeFunction('noteShared', (text: string) => shared.push(text));
      await page.addInitScript('navigator.share = ({ text }) => noteShared(text)');
      await openSignedIn();

      await drag(row(page, 'Track 01'), 160);
      await expect(button(row(page, 'Track 01'), 'Share')).toBeInViewport({ ratio: 0.95 });
      await drag(row(page, 'Track 02'), 160);
      await expect(button(row(page, 'Track 01'), 'Share')).toBeHidden();

      await expect(button(row(page, 'Track 02'), 'Hide actions')).toBeVisible();
      await tapAgain(page, await centreOf(row(page, 'Track 02')), { text: 'Share', isShown: false });
      await row(page, 'Track 02').click();
      await expect(shareActions(page)).toHaveCount(0);
      await drag(row(page, 'Track 02'), 24);
      await expect(shareActions(page)).toHaveCount(0);
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await expect(miniPlayer(page)).toBeHidden();

      await drag(row(page, 'Track 02'), 160);
      await expect(shareActions(page)).toHaveCount(1);
      await press(page, 'Archive');
      await expect(row(page, 'Track 02')).toBeHidden();
      await page.goBack();
      await expect(row(page, 'Track 02')).toBeVisible();
      await expect(shareActions(page)).toHaveCount(0);

      await drag(row(page, 'Track 02'), 160);
      await shareActions(page).click();
      await expect.poll(() => shared).toEqual([expect.stringContaining('http')]);
      await expect(shareActions(page)).toHaveCount(0);
      await playTrack(page, 2);
    });
  });
}

test('of two rows that are swiped at once, one stays open', async ({ page, openSignedIn }) => {
  await openSignedIn();
  const first = await pathAlong(row(page, 'Track 01'), 160);
  const second = await pathAlong(row(page, 'Track 02'), 160);
  await touch(page, ...first.map((point, step) => [point, second[step]!]));
  await expect(shareActions(page)).toHaveCount(1);
  await expect(shareActions(page)).toBeInViewport({ ratio: 0.95 });
});

test('a new track redraws two rows, and no row inherits the state of one that scrolled away', async ({
  page,
  openSignedIn,
}) => {
  const redrawnBy = await watchRedraws(page);
  await openSignedIn();
  await playTrack(page, 1);
  const redraws = await redrawnBy(async () => {
    await button(miniPlayer(page), 'Next').click();
    await expect(row(page, 'Track 02').getByLabel('Current track')).toBeVisible();
  });
  const rows = new Set(redraws.flatMap(({ rowText }) => rowText?.slice(0, 8) ?? []));
  expect([...rows]).toEqual(expect.arrayContaining(['Track 01', 'Track 02']));
  expectWithinLimit('rowsRedrawnByPlay', rows.size);

  await dragWithMouse(row(page, 'Track 01'), 160);
  await expect(shareActions(page)).toHaveCount(1);
  // By the keyboard, because a finger on another row would close the swiped one.
  await row(page, 'Morning').getByRole('button', { expanded: false }).first().press('Enter');
  await expect(strips(page)).toHaveCount(1);

  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(row(page, 'Track 39')).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [100] });
  await expect(strips(page)).toHaveCount(0);
  await expect(shareActions(page)).toHaveCount(0);
  await expect(page.getByLabel('Current track')).toHaveCount(0);
});

test('on the narrowest phone the buttons of an unfolded row keep to one line', async ({
  page,
  openSignedIn,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openSignedIn();
  await drawInPhoneFont(page);
  await press(page, 'Morning');
  await button(row(page, 'Morning'), 'Play original').click();
  expect(await heightOf(page.getByText('Pause original'))).toBe(
    await heightOf(page.getByText('Master preview')),
  );
  await expect(strips(page).locator('svg')).toHaveCount(0);
});
