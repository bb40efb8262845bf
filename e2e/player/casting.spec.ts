import { expectSilence } from '../support/ear';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import {
  expectPlaying,
  installMediaKeys,
  miniPlayer,
  openFullPlayer,
  playTrack,
  shownPosition,
  touchWaveformAt,
} from './player';
import { installReceiver } from './receiver';

test('a receiver takes the music over, obeys the controls and hands it back', async ({
  page,
  openSignedIn,
}) => {
  const receiver = await installReceiver(page);
  const pressKey = await installMediaKeys(page);
  await openSignedIn();
  await playTrack(page, 1);
  const player = await openFullPlayer(page);
  await touchWaveformAt(page, 0.5);

  await button(player, 'Cast').click();
  await expect.poll(receiver.isPlaying).toBe(true);
  expect(await receiver.position()).toBeGreaterThan(14);
  await expectPlaying(page, 1, player);

  await button(player, 'Pause').click();
  await expectSilence(page);
  await pressKey('play');
  await expect.poll(receiver.isPlaying).toBe(true);
  await expectPlaying(page, 1, player);
  await button(player, 'Pause').click();
  await expectSilence(page);
  await button(player, 'Next').click();
  await expectPlaying(page, 2, player);
  expect(await receiver.position()).toBeLessThan(14);

  await touchWaveformAt(page, 0.98);
  await button(player, 'Replay').click();
  await expectPlaying(page, 2, player);
  await touchWaveformAt(page, 0.5);
  await expect.poll(receiver.position).toBeGreaterThan(14);

  await button(player, 'Cast: connected').click();
  await expectSilence(page);
  await button(player, 'Play').click();
  await expectPlaying(page, 2, player);
  expect(await shownPosition(page)).toBeGreaterThanOrEqual(14);
  expect(await receiver.isPlaying()).toBe(false);
});

test('a change of tab silences the receiver and keeps the session; another screen ends it', async ({
  page,
  openSignedIn,
}) => {
  const receiver = await installReceiver(page);
  await openSignedIn();
  await playTrack(page, 1);
  await button(await openFullPlayer(page), 'Cast').click();
  await expect.poll(receiver.isPlaying).toBe(true);
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: /Releases/ }).click();
  await expectSilence(page);
  await page.getByRole('tab', { name: /Library/ }).click();
  await playTrack(page, 2);
  expect(await receiver.isPlaying()).toBe(true);

  await page.getByRole('button', { name: 'Settings' }).click();
  await expectSilence(page);
  await page.goBack();
  await button(miniPlayer(page), 'Play').click();
  await expectPlaying(page, 2);
  expect(await receiver.isPlaying()).toBe(false);
});
