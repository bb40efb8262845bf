import { gzipSync } from 'node:zlib';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('the scripts loaded before the first library row stay small', async ({ page, openSignedIn }) => {
  const scripts: Promise<Buffer>[] = [];
  page.on(
    'response',
    (response) => response.request().resourceType() === 'script' && scripts.push(response.body()),
  );
  await openSignedIn();
  await expect(page.getByTestId('library-row').first()).toBeVisible();

  const bytes = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
  expect(bytes).toBeGreaterThan(0);
  expectWithinLimit('firstScriptKilobytes', bytes / 1000);
});
