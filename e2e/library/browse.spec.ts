import { tapPush } from '../foundation/support';
import { miniPlayer, playTrack, rowOf } from '../player/player';
import { expectSilence, expectToHear } from '../support/ear';
import { outwait } from '../support/outwait';
import { shownText } from '../support/steps';
import { expect, Robin, test } from '../support/test';
import {
  expectFirstRows,
  expectRows,
  goBack,
  holdEndOfScroll,
  refresh,
  scrollBy,
  scrollDownTo,
  scrollPosition,
  searchField,
} from './browse';

const Top = [
  'Demos',
  'Archive',
  'First Light',
  'Morning',
  'Morning Master',
  'Voice',
  'Night Drive',
  'Track 01',
];
const Demos = ['Released Song', 'Rough Idea', 'Lost Take'];

test('folders and albums open, survive a reload, and lead back; leaving one stops its music', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await expectFirstRows(page, Top);

  await rowOf(page, 'Demos').click();
  await expect(page.getByRole('heading', { name: 'Demos' })).toBeVisible();
  await expectRows(page, Demos);
  await page.reload();
  await rowOf(page, 'Rough Idea').click();
  await expectToHear(page, 44);
  await goBack(page);
  await expectSilence(page);
  await expect(miniPlayer(page)).toBeHidden();

  await rowOf(page, 'First Light').click();
  await expectRows(page, ['Sunrise', 'Daybreak']);
  await expect(searchField(page)).toBeHidden();
  await goBack(page);

  await rowOf(page, 'Archive').click();
  await expect(shownText(page, 'This folder is empty')).toBeVisible();
  await expect(searchField(page)).toBeHidden();
  await page.goBack();
  await playTrack(page, 1);
});

test('the list is where it was left after a visit to a folder; the tab and a notification lead to its top', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addItems({ count: 30 });
  await openSignedIn();
  await scrollDownTo(page, 'Demos');
  await rowOf(page, 'Demos').evaluate((name) => name.scrollIntoView({ block: 'center' }));
  await rowOf(page, 'Demos').click({ trial: true });
  const place = await rowOf(page, 'Demos').boundingBox();
  await rowOf(page, 'Demos').click();
  await expectRows(page, Demos);
  await goBack(page);
  await expect.poll(() => rowOf(page, 'Demos').boundingBox()).toEqual(place);

  await page.getByRole('tab', { name: 'Library' }).click();
  await expect.poll(() => scrollPosition(page)).toBe(0);

  await scrollBy(page, 1200);
  service.control.deleteItem({
    id: service.control.libraryItems().find(({ name }) => name === 'Item 0001')!.id,
  });
  await tapPush(page, service, { kind: 'MasterReady' });
  await expect.poll(() => scrollPosition(page)).toBe(0);
  await expectFirstRows(page, ['Item 0002']);
});

test('a scroll that ends while a folder covers the list does not take its rows away', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addItems({ count: 30 });
  await openSignedIn();
  await scrollDownTo(page, 'Demos');
  await rowOf(page, 'Demos').evaluate((name) => name.scrollIntoView({ block: 'center' }));
  const runNextTimer = await holdEndOfScroll(page);
  await rowOf(page, 'Demos').click();
  await expectRows(page, Demos);
  await runNextTimer();
  await goBack(page);
  await expect(rowOf(page, 'Demos')).toBeInViewport();
  await runNextTimer();
  await expect(rowOf(page, 'Demos')).toBeInViewport();
});

test('a failed list says so and comes back with a retry, also after a time offline', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  service.control.fail({ name: 'myLibrary', error: 'Out of order' });
  await openSignedIn();
  await expect(shownText(page, 'Something went wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expectFirstRows(page, Top);

  await context.setOffline(true);
  await refresh(page);
  await outwait(page, () =>
    expect(shownText(page, 'Looks like you’re offline')).toBeVisible({ timeout: 50 }),
  );
  await expect(page.getByTestId('library-row')).toHaveCount(0);
  await context.setOffline(false);
  await page.getByRole('button', { name: /Retry|Reload/ }).click();
  await expectFirstRows(page, Top);
});

test('a link to a folder that is gone shows the error, and leads back to the library', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/library/folder/gone');
  await expect(shownText(page, 'Something went wrong')).toBeVisible();
  await goBack(page);
  await expectFirstRows(page, Top);
});

test('an empty library shows the demonstration, which no pull interrupts, until the first item comes', async ({
  page,
  service,
  openSignedIn,
}) => {
  const demonstration = page.getByTestId('demo-player');
  const addButton = page.getByRole('button', { name: 'Add', exact: true });
  const pull = page.getByRole('button', { name: 'Refresh' });
  await openSignedIn('/', Robin);
  await expect(demonstration.getByRole('button', { name: 'Upload your own track' })).toBeVisible();
  await expect(searchField(page)).toBeHidden();
  await expect(addButton).toBeHidden();
  await expect(pull).toBeAttached();
  // A press counts only once the clips have loaded.
  await expect(async () => {
    await demonstration.getByRole('button', { name: 'Play' }).click({ timeout: 1000 });
    await expect(pull).not.toBeAttached({ timeout: 2000 });
  }).toPass();

  service.control.addItem({ userId: Robin, name: 'First Song' });
  await expectRows(page, ['First Song']);
  await expect(searchField(page)).toBeVisible();
  await expect(addButton).toBeVisible();
  await expect(pull).toBeAttached();
  await expectSilence(page);
});

test('the longest names and other scripts keep to their line, and can be searched for', async ({
  page,
  service,
  openSignedIn,
}) => {
  const names = ['W'.repeat(255), '夜明けの歌'.repeat(51), 'أغنية الصباح', '🎸 Ünïcödé <b>&amp;'];
  for (const name of names) service.control.addItem({ name, folderId: 'archive' });
  service.control.changeItem({ id: 'archive', name: 'Long '.repeat(51) });
  await openSignedIn('/library/folder/archive');
  const rows = page.getByTestId('library-row').filter({ visible: true });
  await expect(rows).toHaveCount(4);

  const title = page.getByRole('heading', { name: /^Long/ });
  for (const element of [title, ...(await rows.all())]) {
    const { x, width, height } = (await element.boundingBox())!;
    expect(x + width).toBeLessThanOrEqual(page.viewportSize()!.width);
    expect(height).toBeLessThan(70);
  }
  await searchField(page).fill('الصباح');
  await expect(rows).toHaveText([/أغنية الصباح/]);
});
