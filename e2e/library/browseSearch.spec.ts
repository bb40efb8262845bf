import { miniPlayer, playTrack, rowOf } from '../player/player';
import { expectSilence, expectToHear } from '../support/ear';
import { button, shownText } from '../support/steps';
import { expect, test } from '../support/test';
import { applyFilters, expectFirstRows, expectRows, goBack, searchField } from './browse';

test('the search field keeps the focus while a search runs, and a slow search holds up no later one', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await expectFirstRows(page, ['Demos']);
  service.control.fail({ name: 'myLibrary', delayMs: 60_000 });
  await searchField(page).click();
  await page.keyboard.type('r');
  await expect(shownText(page, 'Loading...')).toBeVisible();
  await expect.poll(() => service.control.requests({ name: 'myLibrary' })).toHaveLength(2);
  await page.keyboard.type('ough');
  await expectRows(page, ['Rough Idea']);

  await page.keyboard.type('est');
  await expect(shownText(page, 'Try another search')).toBeInViewport();
  await expect(page.getByTestId('demo-player')).toBeHidden();
  await page.getByRole('button', { name: 'Clear search' }).click();
  await expect(searchField(page)).toHaveValue('');
  await expectFirstRows(page, ['Demos', 'Archive']);
});

test('the top and the folders each keep a sort and a filter of their own, also over a reload', async ({
  page,
  openSignedIn,
}) => {
  const dot = page.getByTestId('filter-badge-id').filter({ visible: true });
  await openSignedIn();
  await applyFilters(page, 'Alphabetical A / Z', 'Folder');
  await expectRows(page, ['Archive', 'Demos']);
  await page.reload();
  await expectRows(page, ['Archive', 'Demos']);
  await expect(dot).toBeVisible();

  await rowOf(page, 'Demos').click();
  await expectRows(page, ['Released Song', 'Rough Idea', 'Lost Take']);
  await expect(dot).toBeHidden();
  await applyFilters(page, 'Master');
  await expect(shownText(page, 'Try another filter')).toBeInViewport();
  await applyFilters(page, 'Oldest', 'All files');
  await expectRows(page, ['Lost Take', 'Rough Idea', 'Released Song']);

  await goBack(page);
  await expectRows(page, ['Archive', 'Demos']);
  await applyFilters(page, 'Reset');
  await expectFirstRows(page, ['Demos', 'Archive', 'First Light']);
  await expect(dot).toBeHidden();
});

test('applying stops the music, and the rows still play as a queue afterwards', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 1);
  await applyFilters(page);
  await expectSilence(page);

  await playTrack(page, 2);
  await button(miniPlayer(page), 'Next').click();
  await expectToHear(page, 3);
});
