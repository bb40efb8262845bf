/*
 * Covers the releases screen: how many rows a long list keeps in the page, and which redraws the
 * moving showcase and the chart cause. The two animation tests turn motion on and install the
 * watcher before opening the page, then record only a chosen stretch of the movement.
 */
import { chartPoints, releaseRow, showcaseProgress } from '../distribution/steps';
import { watchRedraws } from '../support/redraws';
import { button, choose } from '../support/steps';
import { expect, Robin, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('1,000 releases keep few rows in the page', async ({ page, service, openSignedIn }) => {
  test.slow();
  service.control.addReleases({ count: 1000 });
  // Fifty pages would only make the journey slow.
  await page.route('**/core-bff-v2/', (route) =>
    route.continue({ postData: route.request().postData()?.replace('"limit":20,', '"limit":250,') }),
  );
  await openSignedIn('/releases');
  // Wheel events go to whatever lies under the pointer, so it has to rest over the list first.
  await releaseRow(page, 'Release 0003').hover();
  let mostRows = 0;
  // Each failed attempt scrolls another 4,000 px and samples the row count, until the last release
  // is in view. The short timeout inside keeps an attempt from waiting for a row that needs more
  // scrolling.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    mostRows = Math.max(mostRows, await page.getByTestId('release-row').count());
    await expect(releaseRow(page, 'First Steps')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
  expectWithinLimit('rowsInPageOf1000Releases', mostRows);
});

test('the showcase moves without a redraw', async ({ page, openSignedIn }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const redrawnBy = await watchRedraws(page);
  await openSignedIn('/releases', Robin);
  // On the last card, no change of card can fall into the count.
  for (let tap = 0; tap < 3; tap++) await button(page, 'Next card').click();
  // Recording runs from just past 3.2 until past 3.6, in the middle of the card's progress. Any
  // redraw on the page counts here, not only the showcase's.
  await expect.poll(() => showcaseProgress(page), { timeout: 30_000 }).toBeGreaterThan(3.2);
  const redraws = await redrawnBy(() =>
    expect.poll(() => showcaseProgress(page), { timeout: 30_000 }).toBeGreaterThan(3.6),
  );
  expectWithinLimit('redrawsOfPlayingShowcase', redraws.length);
});

test('the chart draws in without redrawing its lines, and a touch leaves them alone too', async ({
  page,
  openSignedIn,
}) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const redrawnBy = await watchRedraws(page);
  await openSignedIn('/releases');
  await choose(page, 'Golden Hour', 'See trends');
  await button(page, '1W').click();
  // The week's 8 points must be there first, so that the later 31 prove the change of range
  // happened while recording.
  await expect(chartPoints(page)).toHaveCount(8);
  const redraws = await redrawnBy(async () => {
    await button(page, '1M').click();
    await expect(chartPoints(page)).toHaveCount(31);
    // Waiting on an empty list of animations would end at once; a duration of 0.5s shows that the
    // drawing-in is active.
    await expect(page.getByTestId('chart-lines')).toHaveCSS('animation-duration', '0.5s');
    await page
      .getByTestId('chart-lines')
      .evaluate((lines) => Promise.all(lines.getAnimations().map(({ finished }) => finished)));
    await chartPoints(page).nth(9).click();
    await expect(page.getByTestId('chart-label')).toBeVisible();
  });
  expectWithinLimit(
    'redrawsOfChartLines',
    redraws.filter(({ testIds }) => testIds.includes('chart-lines')).length,
  );
});
