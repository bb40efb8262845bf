import type { Page } from '@playwright/test';
import { expectWithinLimit } from '../limits/limits';
import { expectSilence, expectToHear } from '../support/ear';
import { watchRedraws } from '../support/redraws';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { markOf, placeOf, Rate, serveMarkedSamples, switchesIn } from './markedSamples';
import { installProbe } from '../support/probe';
import {
  choice,
  chooseFromMenu,
  closeModal,
  dismissToasts,
  expectModalGone,
  isSample,
  libraryRow,
  openComparison,
  seekBar,
  seekTo,
} from './steps';

const Morning = 40;
const Nothing = { megabytes: 0, contexts: 0 };

const blockPage = (page: Page, ms: number) =>
  page.evaluate((duration) => {
    for (const end = performance.now() + duration; performance.now() < end;);
  }, ms);

test('ten sounds load side by side, stay in step to the sample, and switch quickly without a click', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  await serveMarkedSamples(page, service);
  await openSignedIn();
  await openComparison(page);
  expectWithinLimit('tenSoundsMegabytes', (await probe.held()).megabytes);

  await button(page, 'Play').click();
  await seekTo(page, 0.5);
  await seekTo(page, 0.1);
  await expect(seekBar(page)).toHaveAttribute('aria-valuenow', /^[4-9]$/);
  await probe.startRecording();
  const presses = {
    Original: 'Original',
    Master: 'PS2_Medium',
    Warm: 'PS1_Medium',
    High: 'PS1_High',
    Open: 'PS3_High',
    Low: 'PS3_Low',
  };
  for (const name of Object.keys(presses)) {
    await probe.recordFrames(Rate / 10);
    await choice(page, name).click();
    if (name === 'Warm') await blockPage(page, 1500);
  }
  await probe.recordFrames(Rate / 2);
  const { left, right } = await probe.stopRecording();

  const { firstFrame, stretchesOutOfStep } = placeOf(left);
  expect(firstFrame / Rate).toBeGreaterThan(3);
  expect(firstFrame / Rate).toBeLessThan(15);
  expect(stretchesOutOfStep).toBe(0);
  for (const { begin, end, largestStep } of switchesIn(
    right,
    ['PS2_Medium', ...Object.values(presses)].map(markOf),
  )) {
    expect(end).toBeGreaterThan(begin);
    expect((end - begin) / Rate).toBeLessThanOrEqual(0.02);
    expect(largestStep).toBeLessThan(0.01);
  }
});

test('volume match makes every master as loud as the original, and playing redraws only the time', async ({
  page,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  const redrawsDuring = await watchRedraws(page);
  await openSignedIn();
  await openComparison(page);
  await choice(page, 'Original').click();
  await button(page, 'Play').click();
  await expectToHear(page, Morning);
  const [original = NaN] = await probe.audibleDecibels();
  const gains = async () => (await probe.audibleDecibels()).map((level) => level - original);

  // A late answer of the service may redraw something once. What the playing redraws shows in every try.
  await expect(async () => {
    const redraws = await redrawsDuring(async () => {
      const shown = (await seekBar(page).getAttribute('aria-valuenow'))!;
      await expect
        .poll(async () => Number(await seekBar(page).getAttribute('aria-valuenow')))
        .toBeGreaterThan(Number(shown) + 1);
    });
    expect(new Set(redraws.map(({ testIds }) => testIds[0]))).toEqual(new Set(['animated-text-testId']));
  }).toPass({ timeout: 10_000 });

  await choice(page, 'Master').click();
  await expect.poll(async () => (await gains()).map((gain) => gain > 2)).toEqual([true]);
  await page.getByRole('checkbox', { name: 'Volume match' }).click();
  for (const style of ['Warm', 'Balanced', 'Open']) {
    await seekTo(page, 0.01);
    await choice(page, style).click();
    for (const loudness of ['Low', 'Medium', 'High']) {
      await choice(page, loudness).click();
      await expect
        .poll(async () => (await gains()).map((gain) => Math.abs(gain) < 1), {
          message: `${style}, ${loudness}`,
        })
        .toEqual([true]);
    }
  }
});

test('no way out leaves a sound playing or in memory', async ({ page, service, openSignedIn }) => {
  // It loads the ten sounds four times.
  test.slow();
  const probe = await installProbe(page);
  await openSignedIn();
  const waysOut = [
    () => closeModal(page),
    () => page.goBack(),
    async () => {
      await button(page, 'Create master').click();
      await expectSilence(page);
      await button(page, 'Continue').click();
    },
    async () => service.control.setPreviewState({ id: 'morning', state: 'Failed' }),
  ];
  for (const leave of waysOut) {
    await openComparison(page);
    await button(page, 'Play').click();
    await expectToHear(page, Morning);
    await leave();
    await expectSilence(page);
    await expect.poll(probe.held).toEqual(Nothing);
  }
  await expect(page.getByText('Something went wrong')).toBeVisible();
});

test('the main player gives way, and quick presses, the keyboard and the end leave the controls telling the truth', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await libraryRow(page, 'Track 02').click();
  await expectToHear(page, 2);
  await openComparison(page);
  await expectSilence(page);
  await button(page, 'Play').dblclick();
  await expect(button(page, 'Play')).toBeVisible();
  await expectSilence(page);

  await seekTo(page, 0.81);
  await expect(seekBar(page)).toHaveAttribute('aria-valuetext', '0:24 of 0:30');
  await seekBar(page).press('ArrowRight');
  await expect(seekBar(page)).toHaveAttribute('aria-valuenow', '29');
  await button(page, 'Play').click();
  await expect(seekBar(page)).toHaveAttribute('aria-valuenow', '0');
  await button(page, 'Play').click();
  await expectToHear(page, Morning);

  await page.reload();
  await expectModalGone(page);
});

test('samples that are refused, cut off or abandoned leave nothing behind', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  const toast = page.getByText('Oops! Something went wrong');
  const sampleRequests: string[] = [];
  page.on('request', (request) => isSample(new URL(request.url())) && sampleRequests.push(request.url()));
  await openSignedIn();

  await test.step('leaving while they load is silent', async () => {
    service.control.disturbTransfers({ direction: 'download', key: 'PS3', times: 3, stallAfterBytes: 1000 });
    await chooseFromMenu(page, 'Morning', 'Master preview');
    await expect.poll(async () => (await probe.held()).megabytes, { timeout: 30_000 }).toBeGreaterThan(0);
    await closeModal(page);
    await expect.poll(probe.held).toEqual(Nothing);
    await expect(toast).toHaveCount(0);
    service.control.calmTransfers();
  });

  for (const [brokenSample, requestCount] of [
    ['Original', 1],
    ['PS2_High', 10],
  ] as const) {
    sampleRequests.length = 0;
    await page.route(
      (url) => isSample(url) && url.pathname.includes(brokenSample),
      async (route) => {
        // The failure calls off the other requests, and one that is called off early is never reported.
        await expect.poll(() => sampleRequests).toHaveLength(requestCount);
        await (brokenSample === 'Original' ? route.fulfill({ status: 404 }) : route.abort());
      },
      { times: 1 },
    );
    await chooseFromMenu(page, 'Morning', 'Master preview');
    await expect(toast).toHaveCount(1);
    await expect(button(page, 'Play')).toBeDisabled();
    await expect(button(page, 'Create master')).toBeDisabled();
    await expect.poll(probe.held).toEqual(Nothing);
    expect(sampleRequests).toHaveLength(requestCount);
    await closeModal(page);
    await expectModalGone(page);
    await dismissToasts(page);
    await expect(toast).toHaveCount(0);
  }
});
