import { expectToHear } from '../support/ear';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { expectPlaying, installMediaKeys, miniPlayer, playTrack, rowOf } from './player';

test('the queue outlives a rename, a search and another screen', async ({ page, openSignedIn }) => {
  const pressKey = await installMediaKeys(page);
  const bar = miniPlayer(page);
  await openSignedIn();
  await playTrack(page, 1);

  await page.getByRole('button', { name: 'More actions for Track 02' }).click();
  await page.getByRole('button', { name: 'Rename' }).click();
  await page.getByPlaceholder('Enter file name').fill('Evening');
  await page.keyboard.press('Enter');
  await expect(rowOf(page, 'Evening')).toBeVisible();

  await page.getByRole('searchbox').fill('Track 3');
  await expect(rowOf(page, 'Track 30')).toBeVisible();
  await button(bar, 'Next').click();
  await expectToHear(page, 2);
  await expect(bar).toContainText('Evening');

  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(bar).toBeHidden();
  await pressKey('seekto', { seekTime: 60 });
  await expectToHear(page, 3);
  await page.goBack();
  await expectPlaying(page, 3);

  await playTrack(page, 30);
  await button(bar, 'Next').click();
  await expectPlaying(page, 31);
});

test('with the timers stopped, as in the background, music goes on through pages and expired addresses', async ({
  page,
  service,
  openSignedIn,
}) => {
  const pressKey = await installMediaKeys(page);
  const lockScreenTitle = () => page.evaluate(() => navigator.mediaSession.metadata?.title);
  await openSignedIn();
  await playTrack(page, 1);

  await page.evaluate(() => {
    const never = () => 0;
    Object.assign(window, { setTimeout: never, setInterval: never, requestAnimationFrame: never });
    // Long enough for the access token to be due.
    const { now } = Date;
    Date.now = () => now() + 24 * 3_600_000;
  });
  await pressKey('pause');
  await expect
    .poll(() => pressKey('nexttrack').then(lockScreenTitle), { intervals: [0], timeout: 30_000 })
    .toBe('Track 39');
  await pressKey('previoustrack');
  await pressKey('play');
  await expectToHear(page, 38);

  await page.route(/tone-39\./, (route) => route.fulfill({ status: 403 }), { times: 1 });
  await pressKey('seekto', { seekTime: 60 });
  await expectToHear(page, 39);
  expect(service.control.requests({ name: 'assetStreamUrl' })).toHaveLength(1);
  expect(service.control.requests({ name: 'token' })).not.toEqual([]);
});
