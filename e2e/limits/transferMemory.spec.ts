import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { memoryGrowthDuring } from '../support/memory';
import { expect, test as base } from '../support/test';
import { aWavFile, checksumOf, download, libraryRow, upload } from '../support/transfers';
import { expectWithinLimit } from './limits';

const LargestFileBytes = 500 * 1024 * 1024;
const timeout = 90_000;

// The usual context is a private window, which keeps the page's files in memory.
const test = base.extend({
  async context({ playwright }, use) {
    const profile = mkdtempSync(join(tmpdir(), 'tavro-profile-'));
    const context = await playwright.chromium.launchPersistentContext(profile);
    await use(context);
    await context.close();
    rmSync(profile, { recursive: true, maxRetries: 3 });
  },
});

test('the largest file goes up and down with flat memory', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  test.slow();
  service.control.configure({ pace: 0.05 });
  const file = aWavFile(service, 'Concert.wav', LargestFileBytes);
  const checksum = await checksumOf(file);
  await openSignedIn();
  await expect(libraryRow(page, 'Track 01')).toBeVisible();

  const up = await memoryGrowthDuring(context.browser()!, async () => {
    await upload(page, file);
    await expect(libraryRow(page, 'Concert')).toBeVisible({ timeout });
  });
  const down = await memoryGrowthDuring(context.browser()!, async () => {
    const saved = await download(page, 'Concert', timeout);
    expect(await checksumOf(await saved.path())).toBe(checksum);
  });
  for (const growth of [up.page, up.service, down.page, down.service]) {
    expectWithinLimit('uploadMemoryGrowthMegabytes', growth);
  }
});
