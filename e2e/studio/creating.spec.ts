import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { wavHeader } from '../../service/src/audio/writeSound';
import { heldItem, row } from '../library/actions';
import { expectSilence, expectToHear } from '../support/ear';
import { outwait } from '../support/outwait';
import {
  button,
  closeToasts,
  expectTitle,
  holdRequests,
  pressTwice,
  sent,
  sheet,
  toast,
} from '../support/steps';
import { expect, test } from '../support/test';
import {
  coverWithArchive,
  expectEditor,
  expectLibrary,
  openProject,
  openStudioHome,
  play,
  timeline,
} from './editor';

const Mp3 = readFileSync(join(import.meta.dirname, '../../service/src/features/uploads/fixtures/chord.mp3'));

const description = (page: Page) => page.getByLabel('Description');
const failure = (page: Page) => page.getByText('Something went wrong', { exact: true });
const waiting = (page: Page) => page.getByText('Processing...');
const soon = { timeout: 100 };

async function create(page: Page, text = 'a slow song about rain') {
  await description(page).fill(text);
  await button(page, 'Create').click();
}

async function pick(page: Page, opener: string, ...files: { name: string; buffer: Buffer }[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, opener).click();
  await (await chooser).setFiles(files.map((file) => ({ ...file, mimeType: 'audio/mpeg' })));
}

async function pickReference(page: Page, buffer: Buffer) {
  await page.getByRole('tab', { name: 'Alternative 1' }).click();
  await pick(page, 'Select audio reference file', { name: 'idea.mp3', buffer });
}

test.beforeEach(async ({ page, service, openSignedIn }) => {
  service.control.configure({ pace: 0, build: { isDevBuild: true, isLocalBuild: true } });
  await page.clock.install();
  await openStudioHome(page, openSignedIn);
});

test('a described song becomes a project that plays, and joins the list and the library', async ({
  page,
  service,
}) => {
  service.control.planStudioJob({ seconds: 8 });
  await expect(button(page, 'Create')).toBeDisabled();
  await description(page).fill('x');
  await description(page).fill('');
  await expect(page.getByText('Description is required')).toBeVisible();
  await description(page).fill('a slow song about rain');
  await page.getByLabel('Lyrics', { exact: true }).fill('[Verse]\nRain again');
  await pressTwice(button(page, 'Create'));

  await outwait(page, () => expect(timeline(page)).toBeVisible(soon));
  expect(sent(service, 'CreateStudioJob')).toEqual([
    { input: { description: 'a slow song about rain', lyrics: '[Verse]\nRain again', modelType: 'Mock' } },
  ]);
  await expectTitle(page, 'Slow Song About Rain');
  await play(page);
  await button(page, 'Back').click();
  await expect(button(page, 'Open Slow Song About Rain')).toBeVisible();
  await button(page, 'Close').click();
  await outwait(page, () => expect(row(page, 'Slow Song About Rain')).toBeVisible(soon));
});

for (const outcome of ['Failed', 'NoProject'] as const) {
  test(`a job that ends as ${outcome} shows the error, which leads back to the filled form`, async ({
    page,
    service,
  }) => {
    service.control.planStudioJob({ outcome });
    await create(page);
    await outwait(page, () => expect(failure(page)).toBeVisible(soon));
    const polls = sent(service, 'studioJob').length;
    await page.clock.runFor(7000);
    await button(page, 'Retry').click();
    await expect(description(page)).toHaveValue('a slow song about rain');
    expect(sent(service, 'studioJob')).toHaveLength(polls);
  });
}

test('a job that never ends outlasts a failed poll and the back button, and is left by cancelling', async ({
  page,
  service,
}) => {
  service.control.planStudioJob({ outcome: 'Endless' });
  await create(page);
  await expect(waiting(page)).toBeVisible();
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(button(page, 'Cancel')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  service.control.fail({ name: 'studioJob', error: 'Broken', times: 1000 });
  await outwait(page, () => expect(failure(page)).toBeVisible(soon));
  service.control.heal();
  await outwait(page, () => expect(waiting(page)).toBeVisible(soon));

  service.control.fail({ name: 'cancelStudioJob', error: 'Broken' });
  await button(page, 'Cancel').click();
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(description(page)).toBeVisible();
});

test('the back button works on a screen that a notification lays over the waiting one', async ({
  page,
  service,
}) => {
  service.control.planStudioJob({ outcome: 'Endless' });
  await create(page);
  await expect(waiting(page)).toBeVisible();
  await coverWithArchive(page, service);
  await page.keyboard.press('Escape');
  await expect(waiting(page)).toBeVisible();
});

test('a job that is created under another screen is followed once the studio is back', async ({
  page,
  service,
}) => {
  service.control.planStudioJob({ outcome: 'Endless' });
  const release = await holdRequests(page, 'CreateStudioJob');
  await create(page);
  await coverWithArchive(page, service);
  release();
  await expect(page.getByRole('button', { name: 'Create', includeHidden: true })).toBeEnabled();
  await expectTitle(page, 'Archive');
  await page.keyboard.press('Escape');
  await expect(waiting(page)).toBeVisible();
});

test('a job that ends under another project waits until that is left', async ({ page, service }) => {
  service.control.addStudioProject({ name: 'Other song', parentId: heldItem(service, 'Archive')!.id });
  service.control.planStudioJob({ seconds: 1 });
  const release = await holdRequests(page, 'studioJob');
  await create(page, 'Anthem');
  await expect(waiting(page)).toBeVisible();
  await coverWithArchive(page, service);
  await openProject(page, 'Other song');
  await expect.poll(() => heldItem(service, 'Anthem')).toBeDefined();
  const answer = page.waitForResponse((response) => !!response.request().postData()?.includes('"studioJob"'));
  release();
  await (await answer).finished();
  await play(page);
  await expectTitle(page, 'Other song');

  await button(page, 'Back').click();
  await expectTitle(page, 'Anthem');
  await expectEditor(page);
  await button(page, 'Back').click();
  await expect(description(page)).toBeVisible();
});

test('a cancel that comes too late opens the finished song', async ({ page, service }) => {
  service.control.planStudioJob({ seconds: 1 });
  const first = page.waitForResponse((response) => !!response.request().postData()?.includes('"studioJob"'));
  service.control.fail({
    name: 'studioJob',
    data: { studioJob: { __typename: 'StudioJob', id: 'x', state: 'Processing', projectId: null } },
    times: 1000,
  });
  await create(page, 'Late');
  await first;
  await expect.poll(() => heldItem(service, 'Late')).toBeDefined();
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 500));
  service.control.heal();
  await button(page, 'Cancel').dispatchEvent('click');
  await expect.poll(() => sent(service, 'cancelStudioJob')).toHaveLength(1);
  await page.clock.resume();
  await expectEditor(page);
});

test('a reference is heard, uploaded, cancelled, and dropped with its model', async ({ page, service }) => {
  service.control.planStudioJob({ outcome: 'Failed' });
  service.control.planStudioJob({ outcome: 'Failed' });
  await pickReference(page, Buffer.from('no sound'));
  await expect(toast(page, 'Failed to select file. Please try again.')).toBeVisible();
  await closeToasts(page);
  // Long enough to be still playing, and to be reported on while it uploads.
  await pickReference(page, Buffer.concat(Array(Math.ceil(2e6 / Mp3.length)).fill(Mp3)));
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();

  service.control.disturbTransfers({ direction: 'upload', stallAfterBytes: 1000, times: 1 });
  await create(page);
  await expect(page.getByText(/^Uploading\.\.\. \d+%$/)).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Create')).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(sent(service, 'CreateStudioJob')).toEqual([]);
  service.control.calmTransfers();

  await create(page);
  await outwait(page, () => expect(failure(page)).toBeVisible(soon));
  await button(page, 'Retry').click();
  await expect(button(page, 'Play')).toBeVisible();
  await page.getByRole('tab', { name: 'Mock' }).click();
  await create(page);
  const input = { description: 'a slow song about rain' };
  await expect
    .poll(() => sent(service, 'CreateStudioJob'))
    .toEqual([
      { input: { ...input, modelType: 'Alternative1', audioReferenceUploadId: expect.any(String) } },
      { input: { ...input, modelType: 'Mock' } },
    ]);
});

test('a creation that ends after the studio was closed opens nothing', async ({ page, service }) => {
  service.control.planStudioJob({ seconds: 1 });
  const release = await holdRequests(page, 'CreateStudioJob');
  await create(page, 'Alone');
  await button(page, 'Close').click();
  await expectLibrary(page);
  release();
  await outwait(page, () => expect(row(page, 'Alone')).toBeVisible(soon));
  expect(sent(service, 'studioJob')).toEqual([]);
});

test('a project deleted from the list leads back to the list, without it', async ({ page, service }) => {
  service.control.addStudioProject({ name: 'Sketch', seconds: 1 });
  await button(page, 'Debug feature -- Test Player').click();
  await button(page, 'Back').click();
  await button(page, 'Open Sketch').click();
  await expectEditor(page);
  await button(page, 'Settings').click();
  await button(sheet(page, 'Settings'), 'Delete').click();
  await button(sheet(page, 'Delete project?'), 'Delete').click();
  await expect(button(page, 'Open Night Drive')).toBeVisible();
  await expect(button(page, 'Open Sketch')).toBeHidden();
});

test('the test player plays picked files until it is left, and tells how many it could not read', async ({
  page,
}) => {
  const sampleRate = 8000;
  const tone = Int16Array.from(
    { length: 60 * sampleRate },
    (_, at) => 8000 * Math.sin((2 * Math.PI * 440 * at) / sampleRate),
  );
  const wav = Buffer.concat([
    wavHeader({ sampleRate, channels: 1 }, 16, tone.byteLength),
    Buffer.from(tone.buffer),
  ]);
  async function addTracks(buffer: Buffer) {
    await button(page, 'Debug feature -- Test Player').click();
    await pick(
      page,
      'Add Tracks (reset player)',
      { name: 'lead vocal.wav', buffer },
      { name: '50%.wav', buffer },
    );
  }
  await addTracks(wav);
  await expect(page.getByText(/\.wav$/)).toHaveText(['lead vocal.wav', '50%.wav']);
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await expectToHear(page, 1);
  await button(page, 'Back').click();
  await expectSilence(page);

  await addTracks(Buffer.from('no sound'));
  await expect(
    page.getByText('2 promises failed - if you are running on web, probably expected ;)'),
  ).toBeVisible();
});
