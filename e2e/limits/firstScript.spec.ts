/*
 * Guards what the first screen has to download and when the rest arrives. One test blocks the
 * scripts that the served HTML does not name and weighs those it does, another compares the fetch
 * times of two clients with the first row, and the last cuts the network once the later scripts
 * are in.
 */
import { gzipSync } from 'node:zlib';
import { timeToFirstRow, watchFirstRow } from '../support/firstRow';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('the scripts that the page names are small, and enough for the first screen', async ({
  page,
  request,
  openSignedIn,
}) => {
  const html = await (await request.get('/')).text();
  // Paths are taken as written in the HTML and compared with `pathname` below, so they must be
  // absolute paths without a host.
  const paths = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path!);
  // Every other script fails to load.
  await page.route(
    ({ pathname }) => pathname.endsWith('.js') && !paths.includes(pathname),
    (route) => route.abort(),
  );
  await openSignedIn();
  await expect(page.getByTestId('library-row').first()).toBeVisible();

  let bytes = 0;
  for (const path of paths) bytes += gzipSync(await (await request.get(path)).body()).length;
  // Compressed bytes are summed over the named scripts, then divided by 1000: 512,000 bytes count
  // as 512.
  expectWithinLimit('firstScriptKilobytes', bytes / 1000);
});

test('the crash and analytics clients are not fetched before the first row', async ({
  page,
  openSignedIn,
}) => {
  await watchFirstRow(page);
  const firstRowAt = await timeToFirstRow(page, openSignedIn);
  // A script may have several resource entries. Only the first of each name is kept, so the two
  // clients give two start times.
  const fetchedAt = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .filter(({ name }) => /browserClient|segmentClient/.test(name))
        .filter(({ name }, at, all) => all.findIndex((first) => first.name === name) === at)
        .map(({ startTime }) => startTime),
    );
  await expect.poll(fetchedAt).toHaveLength(2);
  // On a busy machine the launch may outlast their patience.
  expect(Math.min(...(await fetchedAt()))).toBeGreaterThan(Math.min(firstRowAt, 2000));
});

test('tabs, settings and sheets open after the network has gone', async ({ page, context, openSignedIn }) => {
  await openSignedIn();
  const later = (await page.locator('meta[name="later-scripts"]').getAttribute('content'))!.split(' ');
  const fetched = () =>
    page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname));
  // Going offline before these have arrived would leave the sheets and settings without their
  // code.
  await expect.poll(fetched).toEqual(expect.arrayContaining(later));
  expect((await fetched()).filter((path) => /Catalogue|devScreens/.test(path))).toEqual([]);
  await context.setOffline(true);

  await page.getByRole('button', { name: 'Sort and filter' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Log out')).toBeVisible();
});
