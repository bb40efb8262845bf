/*
 * Checks that the comparison modal's controls fit narrow, low and turned screens, by measuring
 * their place in the viewport. Both tests register the short samples before signing in, so that
 * they are in place once the comparison opens.
 */
import { drawInPhoneFont } from '../support/phoneFont';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { serveShortSamples } from './markedSamples';
import { choice, chooseFromMenu, closeModal, openComparison } from './steps';

test.use({ viewport: { width: 320, height: 568 } });

test('a small phone shows that there are styles to choose, and the way out of a wait', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Set before anything loads, so the preview started from the menu stays in its wait and keeps
  // the cancel button there to be measured.
  service.control.holdProcessing({ step: 'Preview' });
  await serveShortSamples(page);
  await openSignedIn();
  await drawInPhoneFont(page);
  await openComparison(page);
  await expect(page.getByText('Styles')).toBeInViewport({ ratio: 1 });
  // Without a ratio any visible part passes, so a tab cut off by the edge is enough.
  await expect(choice(page, 'Warm')).toBeInViewport();
  await closeModal(page);

  await chooseFromMenu(page, 'Track 01', 'Master');
  await expect(button(page, 'Cancel preview')).toBeInViewport({ ratio: 1 });
  for (const height of [480, 390]) {
    await page.setViewportSize({ width: 844, height });
    await expect(button(page, 'Cancel preview')).toBeInViewport({ ratio: 1 });
  }
});

test('on a foldable that is turned, both rows of choices share the new width', async ({
  page,
  openSignedIn,
}) => {
  await page.setViewportSize({ width: 600, height: 960 });
  await serveShortSamples(page);
  await openSignedIn();
  await openComparison(page);
  await page.setViewportSize({ width: 960, height: 600 });
  // Polled because the layout follows the resize with a delay.
  await expect
    .poll(async () => {
      const { x, width } = (await choice(page, 'High').boundingBox())!;
      return x + width;
    })
    .toBeLessThan(960);
});
