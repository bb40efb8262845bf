import { expectSilence, expectToHear } from '../support/ear';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import {
  expectPlaying,
  installMediaKeys,
  miniPlayer,
  openFullPlayer,
  playTrack,
  rowOf,
  shownPosition,
  touchWaveformAt,
} from './player';

test('the mini player plays, pauses and skips, and a change of tab ends the music', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  const bar = miniPlayer(page);
  await playTrack(page, 2);
  await button(bar, 'Next').click();
  await expectPlaying(page, 3);

  await button(bar, 'Pause').click();
  await button(bar, 'Previous').click();
  await expect(bar).toContainText('Track 02');
  await expectSilence(page);
  await button(bar, 'Play').click();
  await expectPlaying(page, 2);

  await page.getByRole('tab', { name: /Releases/ }).click();
  await expectSilence(page);
  await page.getByRole('tab', { name: /Library/ }).click();
  await expect(rowOf(page, 'Track 01')).toBeVisible();
  await expect(bar).toBeHidden();

  await playTrack(page, 1);
  await button(bar, 'Next').click();
  await expectPlaying(page, 2);
  await expect
    .poll(() => service.control.analytics({ event: 'Asset Played' }), { timeout: 20_000 })
    .toContainEqual(
      expect.objectContaining({
        properties: expect.objectContaining({ asset_name: 'Track 02', interaction_source: 'Popover' }),
      }),
    );
});

test('the full-screen player seeks, goes on to the next track and repeats', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 1);
  const player = await openFullPlayer(page);

  await touchWaveformAt(page, 0.6);
  await expect.poll(() => shownPosition(page)).toBeGreaterThanOrEqual(17);
  await expectPlaying(page, 1, player);
  await touchWaveformAt(page, 0.98);
  await expectPlaying(page, 2, player);

  await button(player, 'Repeat: off').click();
  await button(player, 'Repeat: all').click();
  await button(player, 'Pause').click();
  await touchWaveformAt(page, 0.95);
  await expect.poll(() => shownPosition(page)).toBe(28);
  await button(player, 'Play').click();
  await expect.poll(() => shownPosition(page)).toBeLessThan(20);
  await expectPlaying(page, 2, player);

  await button(player, 'Next').click();
  await expectPlaying(page, 3, player);
  await expect(button(player, 'Repeat: all')).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(player).toBeHidden();
  await expectPlaying(page, 3);
});

test('media keys lead through all pages of the list to its end, and around it', async ({
  page,
  openSignedIn,
}) => {
  const pressKey = await installMediaKeys(page);
  const lockScreenTitle = () => page.evaluate(() => navigator.mediaSession.metadata?.title);
  await openSignedIn();
  await playTrack(page, 1);

  await pressKey('pause');
  await expectSilence(page);
  await expect
    .poll(() => pressKey('nexttrack').then(lockScreenTitle), { intervals: [0], timeout: 30_000 })
    .toBe('Track 39');
  await pressKey('previoustrack');
  await pressKey('play');
  await expectPlaying(page, 38);

  await pressKey('seekforward', { seekOffset: 60 });
  await expectPlaying(page, 39);
  await pressKey('seekto', { seekTime: 60 });
  const bar = miniPlayer(page);
  await expect(button(bar, 'Play')).toBeVisible();
  await expect(button(bar, 'Next')).toBeHidden();
  await expectSilence(page);

  await button(bar, 'Play').click();
  await expectPlaying(page, 39);
  const player = await openFullPlayer(page);
  await button(player, 'Repeat: off').click();
  await touchWaveformAt(page, 0.98);
  await expect(player.getByText('Morning', { exact: true })).toBeVisible();
  await expectToHear(page, 40);
});
