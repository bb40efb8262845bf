import { gzipSync } from 'node:zlib';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('the scripts that the page names are small, and enough for the first screen', async ({
  page,
  request,
  openSignedIn,
}) => {
  const html = await (await request.get('/')).text();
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
  expectWithinLimit('firstScriptKilobytes', bytes / 1000);
});
