import type { Page, Route } from '@playwright/test';
import { heldItem } from '../library/actions';
import { rowOf } from '../player/player';
import { outwait } from '../support/outwait';
import { installProbe } from '../support/probe';
import { button, holdRequests } from '../support/steps';
import { expect, test } from '../support/test';
import {
  closeEditor,
  expectEditor,
  expectLibrary,
  isStem,
  openProject,
  play,
  timeline,
  track,
} from './editor';

const Nothing = { megabytes: 0, contexts: 0 };
const failure = (page: Page) => page.getByText('Something went wrong', { exact: true });

test.beforeEach(
  ({ service }) => void service.control.addStudioProject({ id: 'sketch', name: 'Sketch', seconds: 2 }),
);

const BrokenStems: Record<string, (route: Route) => Promise<void>> = {
  missing: (route) => route.fulfill({ status: 404 }),
  'cut off': async (route) =>
    route.fulfill({ body: (await (await route.fetch()).body()).subarray(0, 100_000) }),
  'no audio': (route) => route.fulfill({ body: Buffer.alloc(400_000, 'no audio') }),
};

for (const [fault, answer] of Object.entries(BrokenStems)) {
  test(`a stem that is ${fault} shows the error, and is fetched anew the next time`, async ({
    page,
    openSignedIn,
  }) => {
    const probe = await installProbe(page);
    await page.route(/sketch\.drums\.wav/, answer, { times: 1 });
    await openSignedIn();
    await rowOf(page, 'Sketch').click();
    await expect(failure(page)).toBeVisible();
    await closeEditor(page);
    await expect.poll(probe.held).toEqual(Nothing);
    await openProject(page, 'Sketch');
  });
}

test('a full disk, and an id that would lead out of the folder, show the error before any download', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addStudioProject({ id: 'odd', name: 'Odd', seconds: 1 });
  await page.route('**/core-bff-v2/**', async (route) => {
    if (!route.request().postData()?.includes('"id":"odd"')) return route.continue();
    const body = (await (await route.fetch()).text()).replace('"odd-bass"', '"../bass"');
    await route.fulfill({ body, contentType: 'application/json' });
  });
  await openSignedIn();
  await rowOf(page, 'Odd').click();
  await expect(failure(page)).toBeVisible();
  await closeEditor(page);

  await page.evaluate(() => void (navigator.storage.estimate = async () => ({ quota: 1000, usage: 0 })));
  await rowOf(page, 'Sketch').click();
  await expect(failure(page)).toBeVisible();
  expect(service.control.requests({ name: 'storageGet' })).toEqual([]);
  await expect.poll(() => service.control.logs({ message: 'useLoadProjectAndAssets' })).toHaveLength(2);
});

test("a saved mix that can't be read gives way to the plain stems", async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addStudioProject({ name: 'Garbled', seconds: 2, session: '{"version":1,"tracks":' });
  await openSignedIn();
  await openProject(page, 'Garbled');
  await play(page);
});

test('a download can be cancelled, and the project opens later all the same', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.disturbTransfers({ direction: 'download', stallAfterBytes: 176_422 });
  await openSignedIn();
  await rowOf(page, 'Sketch').click();
  await expect(page.getByText('Loading editor - 55%')).toBeVisible();
  await button(page, 'Cancel').click();
  await expectLibrary(page);
  service.control.calmTransfers();
  await openProject(page, 'Sketch');
});

test('addresses that have expired since a cancelled opening give way to the new ones', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.disturbTransfers({ direction: 'download', stallAfterBytes: 176_422 });
  await openSignedIn();
  await rowOf(page, 'Sketch').click();
  await expect(page.getByText('Loading editor - 55%')).toBeVisible();
  await button(page, 'Cancel').click();
  await expectLibrary(page);
  service.control.calmTransfers();
  service.control.expireAddresses();

  // The new record arrives while the download from the remembered one is under way.
  const releaseRecord = await holdRequests(page, 'studioProjectLoad');
  const record = page.waitForResponse(
    (answer) => !!answer.request().postData()?.includes('"studioProjectLoad"'),
  );
  await page.route(isStem, async (route) => {
    releaseRecord();
    await (await record).finished();
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await route.continue();
  });
  await rowOf(page, 'Sketch').click();
  await expectEditor(page);
});

declare const finishDecoding: (() => void) | undefined;

test('a project left in the middle of decoding gives no track to the next', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addStudioProject({ id: 'next', name: 'Next', seconds: 1 });
  await page.addInitScript(() => {
    const { decodeAudioData } = BaseAudioContext.prototype;
    let count = 0;
    BaseAudioContext.prototype.decodeAudioData = async function (bytes) {
      const buffer = await decodeAudioData.call(this, bytes);
      if (++count === 2) await new Promise((resolve) => Object.assign(window, { finishDecoding: resolve }));
      return buffer;
    };
  });
  await openSignedIn();
  await rowOf(page, 'Sketch').click();
  await page.waitForFunction(() => 'finishDecoding' in window);
  await expect(page.getByText('Loading editor - 99%')).toBeVisible();
  await button(page, 'Cancel').click();
  await openProject(page, 'Next');
  await page.evaluate(() => finishDecoding?.());

  await track(page, 'Bass').mute.click();
  await button(page, 'Save').click();
  const savedIds = () => heldItem(service, 'Next')?.studio?.session?.match(/(?<="id":")[^"]+/g);
  await expect.poll(savedIds).toEqual(['next-vocals', 'next-drums', 'next-bass', 'next-other']);
});

test('a project that was open before stays open without a backend, but not once it is deleted', async ({
  page,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn();
  await openProject(page, 'Sketch');
  await closeEditor(page);

  for (const fault of [{ network: true }, { status: 503 }, { error: 'Broken' }]) {
    service.control.fail({ name: 'studioProjectLoad', ...fault, times: 100 });
    await openProject(page, 'Sketch');
    for (let second = 0; second < 60; second++) await page.clock.fastForward(1000);
    await expect(timeline(page)).toBeVisible();
    await closeEditor(page);
    service.control.heal();
  }

  service.control.fail({ name: 'studioProjectLoad', problem: 'AssetDeleted' });
  await rowOf(page, 'Sketch').click();
  await outwait(page, () => expect(failure(page)).toBeVisible({ timeout: 100 }));
});
