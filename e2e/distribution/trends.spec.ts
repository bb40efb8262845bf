import { outwait } from '../support/outwait';
import { button, choose, confirm, expectTitle, sent, toast } from '../support/steps';
import { expect, test } from '../support/test';
import { chartPoints, topTab } from './steps';

test('a top release opens at the same period, and its chart tells the same total point by point', async ({
  page,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn('/releases/trends');
  await button(page, '1W').click();
  await expect.poll(() => sent(service, 'topReleasesEnhanced')).toHaveLength(2);
  const row = page.getByTestId('top-release-row').filter({ hasText: 'City of Glass' });
  const streamsIn = (text: string | null) =>
    Number(/([\d,]+) streams/.exec(text ?? '')![1]!.replaceAll(',', ''));
  await expect(button(page, '1Y')).toBeEnabled();
  const total = streamsIn(await row.textContent());
  await row.getByText('City of Glass').click();

  await expectTitle(page, 'City of Glass');
  await expect(chartPoints(page)).toHaveCount(8);
  const labels = await chartPoints(page).evaluateAll((points) =>
    points.map((point) => point.getAttribute('aria-label')),
  );
  expect(labels.map(streamsIn).reduce((sum, count) => sum + count)).toBe(total);

  await chartPoints(page).last().click();
  await expect(page.getByTestId('chart-label')).toContainText('Downloads: ');
  await expect(page.getByTestId('chart-label')).toBeInViewport({ ratio: 1 });
  await outwait(page, () => expect(page.getByTestId('chart-label')).toBeHidden({ timeout: 50 }));
  await button(page, '1Y').click();
  await expect(chartPoints(page)).toHaveCount(13);
  await expect(
    page.getByTestId('highlight-card').filter({ hasText: 'Streams', visible: true }),
  ).not.toContainText('%');
});

test('a failed history spoils only the chart, and a failed refresh keeps the figures', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  service.control.fail({ name: 'trendsAdvancedHistory', error: 'Down' });
  await choose(page, 'Golden Hour', 'See trends');
  await expect(page.getByText("We couldn't load data")).toBeVisible();
  await button(page, 'Refresh').press('Enter');
  await expect(chartPoints(page)).toHaveCount(31);

  for (const name of ['TrendsReleaseTopStats', 'trendsAdvancedHistory'])
    service.control.fail({ name, error: 'Down' });
  await button(page, 'Refresh').press('Enter');
  await expect(toast(page, 'Oops! Something went wrong')).toHaveCount(1);
  await expect(chartPoints(page)).toHaveCount(31);
});

test('failed figures and failed flags are errors to retry, never "no live releases"', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.fail({ name: 'distributionSessionFlags', error: 'Down' });
  await openSignedIn('/releases/trends');
  await button(page, 'Retry').click();
  service.control.fail({ name: 'TrendsReleaseTracksStats', error: 'Down' });
  await page.getByText('Golden Hour').click();
  await button(page, 'Retry').click();
  await expect(page.getByRole('row')).toHaveCount(6);
});

test('"no live releases" is asked again at the next visit', async ({ page, service, openSignedIn }) => {
  const distributionSessionFlags = { hadLiveReleases: false, hasAllTimeTrends: false };
  service.control.fail({ name: 'distributionSessionFlags', data: { distributionSessionFlags } });
  await openSignedIn('/releases/trends');
  await expect(page.getByText("You don't have any live releases")).toBeVisible();
  await topTab(page, 'My releases').click();
  await topTab(page, 'Trends').click();
  await expect(page.getByText('TOP RELEASES')).toBeVisible();

  await topTab(page, 'My releases').click();
  await topTab(page, 'Trends').click();
  await expect(page.getByText('TOP RELEASES')).toBeInViewport();
  expect(sent(service, 'distributionSessionFlags')).toHaveLength(2);
});

test('a paused release’s link isn’t offered any more', async ({ page, openSignedIn }) => {
  await openSignedIn('/releases/trends');
  await expect(button(page, 'Share Golden Hour')).toBeVisible();
  await topTab(page, 'My releases').click();
  await choose(page, 'Golden Hour', 'Pause');
  await confirm(page, 'Pause');
  await expect(toast(page, 'Release paused')).toBeVisible();
  await topTab(page, 'Trends').click();
  await expect(page.getByTestId('top-release-row').filter({ hasText: 'Golden Hour' })).toBeVisible();
  await expect(button(page, 'Share Golden Hour')).toBeHidden();
});

test('a series of thousands of huge points fits a small phone', async ({ page, service, openSignedIn }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const trends = Array.from({ length: 3000 }, (_, index) => ({ count: index * 7e8, date: '03-07-2024' }));
  service.control.fail({
    name: 'trendsAdvancedHistory',
    times: 2,
    data: { trendsAdvancedHistory: { items: [{ trends }] } },
  });
  await openSignedIn('/releases');
  await choose(page, 'Golden Hour', 'See trends');
  await chartPoints(page).last().click();
  await expect(page.getByTestId('chart-label')).toContainText('Streams: 2T');
  expect(await chartPoints(page).count()).toBeLessThan(64);
});
