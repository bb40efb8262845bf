/*
 * Keeps the library's cost bounded in three ways: rows and heap for a long list, rows redrawn by a
 * play, and memory kept after visits to a folder. Items are seeded through the service before the
 * page signs in. The memory figures come from the shared helper, which collects garbage before it
 * reads them.
 */
import { expectFirstRows, goBack, scrollBy } from '../library/browse';
import { playTrack, rowOf } from '../player/player';
import { watchRedraws } from '../support/redraws';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';
import { measureMemory, readToTheEnd } from './longLibrary';

test('a library of 5,000 items keeps few rows in the page, also under a folder', async ({
  page,
  service,
  openSignedIn,
}) => {
  test.slow();
  service.control.addItems({ count: 5000 });
  await openSignedIn();
  expectWithinLimit('rowsInPageOf5000', await readToTheEnd(page));
  expectWithinLimit('heapWith5000Megabytes', (await measureMemory(page)).kilobytes / 1000);

  await scrollBy(page, -2200);
  await rowOf(page, 'Demos').click();
  await expectFirstRows(page, ['Released Song']);
  // The long list lies under the folder at this point, so its rows count against the same limit if
  // they are still in the page.
  expectWithinLimit('rowsInPageOf5000', await page.getByTestId('library-row').count());
  await goBack(page);
  await expect(rowOf(page, 'Demos')).toBeInViewport();
});

test('a play redraws the row that starts and the row that stops, and no other', async ({
  page,
  openSignedIn,
}) => {
  const redrawnBy = await watchRedraws(page);
  await openSignedIn();
  // The second play also stops the first track, which is the case where two rows have to change.
  for (const trackNumber of [1, 2]) {
    await expect(rowOf(page, 'Track 02')).toBeVisible();
    const redraws = await redrawnBy(() => playTrack(page, trackNumber));
    // A set of row texts counts rows, not redraws: one row drawn five times adds one.
    const rows = new Set(
      redraws.filter(({ testIds }) => testIds.includes('library-row')).map(({ rowText }) => rowText),
    );
    expect([...rows]).toContainEqual(expect.stringContaining(`Track 0${trackNumber}`));
    expectWithinLimit('rowsRedrawnByPlay', rows.size);
  }
});

test('visits to a folder leave nothing behind', async ({ page, service, openSignedIn }) => {
  test.slow();
  // Animations are what tends to hold on to a screen.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  service.control.addItems({ count: 100, folderId: 'archive' });
  await openSignedIn();
  async function visit(times: number) {
    for (let done = 0; done < times; done++) {
      await rowOf(page, 'Archive').click();
      await expectFirstRows(page, ['Item 0001']);
      await goBack(page);
    }
    await expectFirstRows(page, ['Demos']);
    return measureMemory(page);
  }
  // The first four visits pay for one-time work such as caches. Growth is taken from here, over
  // eight more visits: 1,600 kilobytes more would count as 200 for each.
  const warm = await visit(4);
  const later = await visit(8);
  // The engine still compiles at each visit; a screen that stayed behind would weigh far more.
  expectWithinLimit('kilobytesKeptByVisit', (later.kilobytes - warm.kilobytes) / 8);
  expect(later.nodes - warm.nodes, 'elements kept').toBeLessThan(50);
});
