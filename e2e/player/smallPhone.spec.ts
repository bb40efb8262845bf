import { button } from '../support/steps';
import { tapAgain } from '../support/tapAgain';
import { expect, test } from '../support/test';
import { centreOf } from '../support/touch';
import { fullPlayer, miniPlayer, openFullPlayer, playTrack, rowOf } from './player';

const Title = 'Late Night Session with the Whole Band FINAL.wav';

test.use({ viewport: { width: 320, height: 568 } });

test('a long title stays readable and within the margins on a small phone', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addItem({ name: Title });
  service.control.addItem({ name: 'Newer' });
  await openSignedIn();
  await rowOf(page, Title).click();
  await expect(miniPlayer(page).getByRole('button', { name: 'Previous' })).toBeVisible();
  await expect
    .poll(async () => (await miniPlayer(page).getByText(Title).boundingBox())?.width)
    .toBeGreaterThan(50);

  const player = await openFullPlayer(page);
  const slider = (await player.getByRole('slider').boundingBox())!;
  const title = (await player.getByText(Title).locator('..').boundingBox())!;
  expect(title.x + title.width).toBeLessThanOrEqual(slider.x + slider.width + 1);
});

test('on a turned phone, a double tap on the mini player opens the full one, with a waveform to touch, and doesn’t pause it', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 1);
  await page.setViewportSize({ width: 844, height: 390 });
  const place = await centreOf(miniPlayer(page));
  await tapAgain(page, { x: place.x, y: place.y - 25 }, { text: '0:30', isShown: true });
  await page.mouse.click(place.x, place.y - 25);
  await expect(button(fullPlayer(page), 'Pause')).toBeEnabled();
  await page.waitForTimeout(500);
  await expect(button(fullPlayer(page), 'Pause')).toBeVisible();

  const waveform = await fullPlayer(page).getByRole('slider').boundingBox();
  expect(waveform!.height).toBeGreaterThan(40);
});
