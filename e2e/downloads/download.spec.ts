import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { storedFiles } from '../support/leftovers';
import { choose } from '../support/steps';
import { expect, test } from '../support/test';
import { checksumOf, download, pressDownload } from '../support/transfers';

const Track = 'Track 01';

async function expectWholeTrack(page: Page, service: TestService) {
  const saved = await download(page, Track);
  const { key } = service.control.libraryItems().find(({ name }) => name === Track)!.audio!;
  expect(saved.suggestedFilename()).toBe(`${Track}.wav`);
  expect(await checksumOf(await saved.path())).toBe(await checksumOf(join(service.dataDir, 'objects', key!)));
}

async function downloadHalfway(page: Page, service: TestService) {
  service.control.disturbTransfers({ direction: 'download', stallAfterBytes: 500_000, times: 1 });
  await pressDownload(page, Track);
  await expect(page.getByText(/^[45]\d\d(\.\d+)? KB of [\d.]+ MB$/)).toBeVisible();
}

test.beforeEach(({ openSignedIn }) => openSignedIn());

test('the user gets the whole file, and a second time without the network', async ({ page, service }) => {
  await expectWholeTrack(page, service);
  service.control.fail({ name: 'storageGet', network: true, times: 100 });
  service.control.fail({ name: 'audioFileDownloadUrl', network: true, times: 100 });
  await page.reload();
  await expectWholeTrack(page, service);
  expect(service.control.requests({ name: 'audioFileDownloadUrl' })).toHaveLength(1);
});

test('a renamed track comes under its new name', async ({ page }) => {
  await download(page, Track);
  await choose(page, Track, 'Rename');
  await page.getByPlaceholder('Enter file name').fill('Fresh');
  await page.keyboard.press('Enter');
  expect((await download(page, 'Fresh')).suggestedFilename()).toBe('Fresh.wav');
});

test('a cancelled or broken download leaves nothing, and its expired address is renewed', async ({
  page,
  service,
}) => {
  await downloadHalfway(page, service);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await expect(page.getByRole('dialog', { name: 'Download' })).toBeHidden();
  expect(await storedFiles(page)).toEqual([]);

  service.control.disturbTransfers({ direction: 'download', breakAfterBytes: 500_000, times: 1 });
  await pressDownload(page, Track);
  await expect(page.getByText('Oops! Something went wrong')).toHaveCount(1);
  expect(await storedFiles(page)).toEqual([]);

  service.control.expireAddresses();
  await expectWholeTrack(page, service);
  expect(service.control.requests({ name: 'audioFileDownloadUrl' })).toHaveLength(2);
});

test('what a closed application left half done is not taken for the file', async ({ page, service }) => {
  await downloadHalfway(page, service);
  await page.reload();
  await expectWholeTrack(page, service);
  expect(await storedFiles(page)).toEqual([`${Track}.wav`]);
});

test('a download that gets no first byte can be cancelled', async ({ page, service }) => {
  service.control.fail({ name: 'storageGet', delayMs: 600_000 });
  await pressDownload(page, Track);
  await page.getByRole('dialog', { name: 'Download' }).getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('dialog', { name: 'Download' })).toBeHidden();
  expect(await storedFiles(page)).toEqual([]);
});
