import type { Page } from '@playwright/test';
import { button, holdRequests, pressTwice, sheet } from '../support/steps';
import { expect, Robin, test } from '../support/test';
import { homeTab, pressInWizard, releaseRow, showcaseProgress, wizard } from './steps';

const expectCard = (page: Page, name: RegExp) =>
  expect(page.getByRole('heading', { name })).toBeInViewport({ ratio: 0.9 });

async function swipe(page: Page, from: number, to: number) {
  await page.mouse.move(from, 300);
  await page.mouse.down();
  await page.mouse.move(to, 300, { steps: 4 });
  await page.mouse.up();
}

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the showcase plays by itself, rests under a finger, and follows taps and swipes', async ({
    page,
    openSignedIn,
  }) => {
    test.slow();
    await openSignedIn('/releases', Robin);
    await expect(page.getByRole('heading', { name: 'Release with confidence' })).toBeVisible({
      timeout: 60_000,
    });

    await page.mouse.move(300, 300);
    await page.mouse.down();
    await page.waitForTimeout(500);
    const held = await showcaseProgress(page);
    await page.waitForTimeout(500);
    expect(await showcaseProgress(page)).toBe(held);
    await page.mouse.up();
    await expect.poll(() => showcaseProgress(page)).toBeGreaterThan(held);
    await expectCard(page, /with confidence/);

    // It begins and ends on the right half, where a tap would turn another card.
    await swipe(page, 370, 230);
    await expectCard(page, /Easily migrate/);
    await button(page, 'Previous card').click();
    await expectCard(page, /with confidence/);
    for (let tap = 0; tap < 3; tap++) await button(page, 'Next card').click();
    await expectCard(page, /What to expect/);
    await expect.poll(() => showcaseProgress(page)).toBe(4);
  });
});

test('with reduced motion the showcase turns its cards only for a tap', async ({ page, openSignedIn }) => {
  await openSignedIn('/releases', Robin);
  await expectCard(page, /150\+ stores/);
  expect(await showcaseProgress(page)).toBe(1);
  await button(page, 'Next card').click();
  await expectCard(page, /with confidence/);
  await page.waitForTimeout(500);
  expect(await showcaseProgress(page)).toBe(2);
});

test('it comes once for each press on the tab, and leads to an import or a first release', async ({
  page,
  service,
  openSignedIn,
}) => {
  const openAgain = async () => {
    await homeTab(page, 'Library').click();
    await homeTab(page, 'Releases').click();
  };
  await openSignedIn('/releases', Robin);
  await button(page, 'Close').click();
  await expect(page.getByText('You keep 100% of your streaming royalties')).toBeVisible();

  await openAgain();
  await button(page, 'Import a release').click();
  await expect(sheet(page, 'Import a release')).toBeVisible();
  await page.keyboard.press('Escape');

  await openAgain();
  await pressTwice(button(page, 'Start a release'));
  await pressInWizard(page, 'Save and close');
  await expect(releaseRow(page, 'Untitled')).toBeVisible();
  expect(service.control.releases({ userId: Robin })).toHaveLength(1);
});

test('a first release made elsewhere is there at the next visit, without the showcase', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases', Robin);
  await button(page, 'Close').click();
  service.control.addReleases({ userId: Robin, count: 1 });
  await homeTab(page, 'Library').click();
  await homeTab(page, 'Releases').click();
  await expect(releaseRow(page, 'Release 0001')).toBeVisible();
  await expect(button(page, 'Start a release')).toHaveCount(0);
});

test('a release that starts slowly says so, and follows nobody out of the showcase', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/releases', Robin);
  const letThrough = await holdRequests(page, 'createReleaseDraft');
  await button(page, 'Start a release').click();
  await expect(button(page, 'Start a release')).toBeDisabled();
  await button(page, 'Close').click();
  letThrough();
  await expect(releaseRow(page, 'Untitled')).toBeVisible();
  await expect(wizard(page).locator('body')).toBeHidden();
});
