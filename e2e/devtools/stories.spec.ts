/*
 * Visits the stories in the catalogue's tree and records those that show a failure. The work is
 * split over several tests, each of which unfolds the tree, collects the ids and takes its own
 * part of them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support/test';

const Shares = 6;

test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });

async function unfoldTree(page: Page) {
  const tree = page.getByRole('navigation', { name: 'Stories' });
  await expect(tree).toBeVisible();
  // The locator is evaluated again on each pass, so groups that appear inside a freshly opened one
  // are unfolded too, until none is left.
  const folded = tree.locator('[aria-expanded="false"]');
  while ((await folded.count()) > 0) {
    await folded.evaluateAll((groups) => groups.forEach((group) => (group as HTMLElement).click()));
  }
  return tree.locator('[role="link"]');
}

// STORY_PICTURES names a folder that gets a picture of each story, STORIES a part of the addresses to visit.
const { STORY_PICTURES: pictures, STORIES: wanted = '' } = process.env;

for (let share = 0; share < Shares; share++) {
  test(`every story draws, share ${share + 1} of ${Shares}`, async ({ page, service, openSignedIn }) => {
    test.slow();
    service.control.configure({ build: { isDevBuild: true } });
    await openSignedIn('/catalogue');
    const links = await unfoldTree(page);
    const ids = await links.evaluateAll((all) => all.map((link) => link.getAttribute('data-testid')!));
    expect(ids.length).toBeGreaterThan(0);

    // Narrowing comes before sharing, so positions count within the narrowed list: position 7 of
    // it goes to share index 1. With two matches, four of the six shares visit nothing and still
    // pass.
    for (const id of ids.filter((each) => each.includes(wanted)).filter((_, at) => at % Shares === share)) {
      await page.getByTestId(id).dispatchEvent('click');
      await expect(page).toHaveURL(`/catalogue?story=${id}`);
      // Mocked answers arrive a few frames later, and with them most of what can fail.
      await page.waitForTimeout(pictures ? 900 : 150);
      // A soft check notes the failure under the story's id and lets the loop go on. The wait has
      // already happened above, hence the timeout of 1 ms.
      await expect.soft(page.getByTestId('story-failure'), id).toHaveCount(0, { timeout: 1 });
      if (pictures) await page.getByTestId('story').screenshot({ path: `${pictures}/${id}.png` });
    }
    expect(service.control.requests({ name: 'createRoyaltiesPayoutRequest' })).toEqual([]);
  });
}
