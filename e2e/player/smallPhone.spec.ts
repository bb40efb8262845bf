import { expect, test } from '../support/test';
import { miniPlayer, openFullPlayer, rowOf } from './player';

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
