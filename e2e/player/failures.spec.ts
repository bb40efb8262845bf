import { expectSilence } from '../support/ear';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import {
  expectPlaying,
  miniPlayer,
  openFullPlayer,
  playTrack,
  rowOf,
  shownPosition,
  touchWaveformAt,
} from './player';

test('an expired address is renewed, between tracks and in the middle of one', async ({
  page,
  service,
  openSignedIn,
}) => {
  const renewals = () => service.control.requests({ name: 'assetStreamUrl' });
  await openSignedIn();
  await playTrack(page, 1);
  service.control.expireAddresses();
  await button(miniPlayer(page), 'Next').click();
  await expectPlaying(page, 2);
  expect(renewals()).toHaveLength(1);

  // Only the beginning arrives, so that a jump ahead has to ask for the rest.
  service.control.disturbTransfers({
    direction: 'download',
    key: 'tone-3.',
    times: 1,
    stallAfterBytes: 500_000,
  });
  await playTrack(page, 3);
  const player = await openFullPlayer(page);
  const renewedSoFar = renewals().length;
  service.control.expireAddresses();
  await touchWaveformAt(page, 0.6);
  await expect.poll(renewals, { timeout: 40_000 }).toHaveLength(renewedSoFar + 1);
  await expectPlaying(page, 3, player);
  expect(await shownPosition(page)).toBeGreaterThanOrEqual(17);
  await expect(page.getByText('Failed to play audio')).toBeHidden();
});

test('a track that is broken, gone or endless to load leaves a player that works', async ({
  page,
  service,
  openSignedIn,
}) => {
  const bar = miniPlayer(page);
  await openSignedIn();
  await playTrack(page, 1);

  service.control.fail({ name: 'storageGet', status: 200, body: 'not a sound', times: 100 });
  await button(bar, 'Next').click();
  await expect(page.getByText('Failed to play audio')).toHaveCount(1);
  await expect(bar).toContainText('Track 02');
  await expectSilence(page);
  service.control.heal();
  await button(bar, 'Play').click();
  await expectPlaying(page, 2);

  service.control.fail({ name: 'storageGet', status: 404 });
  service.control.fail({ name: 'assetStreamUrl', problem: 'AssetDeleted' });
  service.control.fail({ name: 'assetById', problem: 'AssetDeleted' });
  await button(bar, 'Next').click();
  await expect(button(bar, 'Play')).toBeVisible();
  const player = await openFullPlayer(page);
  await expect(player.getByText('No info available')).toBeVisible();
  await button(player, 'Next').click();
  await expectPlaying(page, 4, player);
  await page.keyboard.press('Escape');

  service.control.disturbTransfers({ direction: 'download', key: 'tone-1.', stallAfterBytes: 0 });
  await rowOf(page, 'Track 01').click();
  await expect(bar.getByLabel('Loading')).toBeVisible();
  await expect(button(bar, 'Next')).toBeDisabled();
  await expectSilence(page);
  await rowOf(page, 'Track 03').dblclick();
  await expect(button(bar, 'Play')).toBeVisible();
  await expectSilence(page);
  await playTrack(page, 3);
});

test('a network cut in the middle of a track shows as a wait, then as a failure, and loses no place', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  for (const key of ['tone-1.', 'tone-2.'])
    service.control.disturbTransfers({ direction: 'download', key, times: 1, stallAfterBytes: 500_000 });
  await playTrack(page, 1);
  const player = await openFullPlayer(page);

  await page.context().setOffline(true);
  await touchWaveformAt(page, 0.6);
  await expectSilence(page);
  await expect(button(player, 'Pause')).toBeHidden();
  await page.context().setOffline(false);
  await expectPlaying(page, 1, player);
  expect(await shownPosition(page)).toBeGreaterThanOrEqual(17);

  // Offline, a browser tries for half a minute before it gives up. A refusal ends that at once.
  await button(player, 'Next').click();
  await expectPlaying(page, 2, player);
  service.control.expireAddresses();
  service.control.fail({ name: 'assetStreamUrl', network: true, times: 100 });
  await touchWaveformAt(page, 0.6);
  await expect(page.getByText('Failed to play audio')).toHaveCount(1, { timeout: 30_000 });
  await expectSilence(page);
  service.control.heal();
  await button(player, 'Play').click();
  await expectPlaying(page, 2, player);
  expect(await shownPosition(page)).toBeGreaterThanOrEqual(17);
});
