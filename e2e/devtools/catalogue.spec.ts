import type { Locator, Page } from '@playwright/test';
import { expectPlaying, playTrack } from '../player/player';
import { expectSilence, expectToHear } from '../support/ear';
import { outwait } from '../support/outwait';
import { button, tab } from '../support/steps';
import { expect, test } from '../support/test';
import { aWavFile, libraryRow, upload } from '../support/transfers';

const story = (page: Page) => page.getByTestId('story');

const close = (page: Page) => page.locator('[aria-label="Close"]').first().dispatchEvent('click');

/** Without a reload, so that whatever one story leaves behind meets the next. */
async function choose(page: Page, id: string) {
  await tab(page, 'Stories').click();
  const folded = page.getByRole('navigation', { name: 'Stories' }).locator('[aria-expanded="false"]');
  await expect(page.getByRole('navigation', { name: 'Stories' })).toBeVisible();
  while ((await folded.count()) > 0) {
    await folded.evaluateAll((groups) => groups.forEach((group) => (group as HTMLElement).click()));
  }
  await page.getByTestId(id).dispatchEvent('click');
  await expect(page).toHaveURL(`/catalogue?story=${id}`);
}

test.describe('in a development build', () => {
  test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

  test('a story is edited, pressed and chosen on a phone, and has an address', async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue');
    await expect(button(page, 'Click me')).toHaveCount(5);

    await tab(page, 'Controls').click();
    await page.getByRole('textbox', { name: 'title' }).fill('Bounce');
    await expect(button(page, 'Bounce')).toHaveCount(5);
    await button(page, 'RESET').click();

    await tab(page, 'Actions').click();
    await button(page, 'Click me').first().dblclick();
    await expect(page.getByText('On press (2)')).toBeVisible();
    await button(page, 'CLEAR').click();
    await expect(page.getByText('On press')).toBeHidden();

    await tab(page, 'Stories').click();
    await button(page, 'Avatar').click();
    await page.getByRole('link', { name: 'No Image Square' }).click();
    await page.reload();
    await expect(story(page)).toHaveText('TA');

    const widthOf = async (drawn: Locator) => (await drawn.boundingBox())?.width;
    await tab(page, 'Controls').click();
    await page.getByRole('textbox', { name: 'size' }).fill('large');
    expect(await widthOf(story(page).locator('> * > *'))).toBe(64);

    await choose(page, 'designsystem-loading--indicator');
    await tab(page, 'Controls').click();
    await button(page, 'Raise size').click();
    await expect.poll(() => widthOf(story(page).getByRole('progressbar'))).toBe(31);
  });

  test("a story's screen leaves the catalogue's header as it was", async ({ page, openSignedIn }) => {
    await openSignedIn('/catalogue');
    const title = page.getByRole('heading', { name: 'Catalogue' });
    const before = await title.boundingBox();
    await choose(page, 'domains-distribution-screens-releaseinfo--default-screen');
    await expect(page.getByText('release-name').first()).toBeVisible();
    await choose(page, 'designsystem-loading--indicator');
    await expect.poll(() => title.boundingBox()).toEqual(before);
  });

  test("a story's video opens in the viewer, which leads back to the story", async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue?story=domains-messages-components-attachments-video--with-thumbnail');
    const card = story(page).getByRole('button', { name: /^Video/ });
    await card.click();
    await expect(page.locator('video')).toBeVisible();
    await button(page, 'Close').last().click();
    await expect(page.locator('video')).toHaveCount(0);
    await expect(card).toBeVisible();
  });

  test('an invented list of pending items stays open for a member who has none', async ({
    page,
    openSignedIn,
  }) => {
    await page.clock.install();
    await openSignedIn('/catalogue?story=domains-library-components-pendingitemsbottomsheet--empty');
    for (const _ of ['first', 'again']) {
      await button(page, 'Open').click();
      await expect(page.getByText('No pending items')).toBeVisible();
      await page.clock.runFor(2000);
      await expect(page.getByText('No pending items')).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(page.getByText('No pending items')).toBeHidden();
    }
  });

  test("the member's own music plays on, until a story takes the player", async ({ page, openSignedIn }) => {
    async function openCatalogue() {
      await button(page, 'Settings').click();
      await button(page, 'Catalogue').click();
    }
    await openSignedIn();
    await playTrack(page, 2);
    await openCatalogue();
    await choose(page, 'domains-library-components-librarylist--all-kind');
    await choose(page, 'designsystem-loading--indicator');
    await expectToHear(page, 2);
    await close(page);
    await expectPlaying(page, 2);

    await openCatalogue();
    await choose(page, 'domains-messages-components-attachments-audio--default');
    await story(page).getByRole('button', { name: /^Play/ }).first().click();
    await expectToHear(page, 1);
    await choose(page, 'designsystem-loading--indicator');
    await expectSilence(page);
  });

  test('what a story has opened goes with the catalogue', async ({ page, openSignedIn }) => {
    await openSignedIn('/catalogue?story=core-components-modal--default');
    await button(page, 'Open').click();
    await expect(page.getByText('CHILDREN')).toHaveCount(1);
    await close(page);
    await expect(page.getByTestId('library-row').first()).toBeVisible();
    await expect(page.getByText('CHILDREN')).toBeHidden();
  });

  test("a story's own way back is only recorded", async ({ page, openSignedIn }) => {
    await openSignedIn('/catalogue?story=domains-distribution-components-distroshowcasecarousel--default');
    async function expectRecorded(name: string | RegExp) {
      await story(page).getByRole('button', { name }).click();
      await tab(page, 'Actions').click();
      await expect(page.getByRole('region', { name: 'Actions' })).toContainText('Go back');
    }
    await expectRecorded('Close');
    await choose(page, 'domains-distribution-screens-releasewizard--loading-state');
    await expectRecorded('Cancel');
    await choose(page, 'domains-library-components-librarylist--mini-library');
    await expectRecorded(/^Original Master/);
  });

  test("a sheet takes its share of the story's area, not of a wide window", async ({
    page,
    openSignedIn,
  }) => {
    await page.setViewportSize({ width: 1280, height: 800 });
    await openSignedIn('/catalogue?story=core-components-confirmbottomsheet--default');
    await button(page, 'Open').click();
    const area = (await story(page).boundingBox())!;
    expect((await page.getByRole('dialog').boundingBox())!.width).toBeCloseTo(area.width * 0.7, 0);
  });

  test("a side panel stays within the story's area, where it can be closed", async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue?story=core-components-sidepanelview--default');
    await button(page, 'Open panel 1').click();
    const panel = page.getByRole('dialog', { name: 'Panel 1 Header' });
    await expect.poll(() => panel.boundingBox()).toEqual(await story(page).boundingBox());
    await panel.getByRole('button', { name: 'Close' }).click();
    await expect(panel).toBeHidden();

    await choose(page, 'core-navigators-sidepanelnavigator--default');
    await page.setViewportSize({ width: 1280, height: 800 });
    await page.getByRole('switch', { name: 'sidePanelEnabled' }).click();
    await button(page, 'Open Side Panel 1').click();
    await expect(button(page, 'Go Back')).toBeInViewport();
  });

  test('nothing invented reaches the service, and no payout waits afterwards', async ({
    page,
    service,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue?story=domains-library-components-librarylist--all-kind');
    await libraryRow(page, 'Folder name').click();
    await choose(page, 'domains-distribution-components-payoutrequestbottomsheet--default');
    await button(page, 'Confirm').click();
    await expect(page.getByText('Oops! Something went wrong').first()).toBeVisible();
    await tab(page, 'Actions').click();
    await expect(page.getByText('Not sent: createRoyaltiesPayoutRequest')).toBeVisible();

    await close(page);
    await expect(libraryRow(page, 'Morning Master')).toBeVisible();
    await expect(page.getByText('Withdraw', { exact: true })).toBeHidden();
    for (const name of ['getFolderContent', 'createRoyaltiesPayoutRequest']) {
      expect(service.control.requests({ name }), name).toEqual([]);
    }
  });

  test('a running upload and the stored sort are left as they were', async ({
    page,
    service,
    openSignedIn,
  }) => {
    const storedSort = () => page.evaluate(() => sessionStorage.getItem('useLibrarySortAndFiltersStore'));
    service.control.disturbTransfers({ direction: 'upload', stallAfterBytes: 100_000 });
    await openSignedIn();
    await upload(page, aWavFile(service, 'Take.wav', 60_000_000));
    await expect(page.getByText('Processing (1)')).toBeVisible();
    const before = await storedSort();
    expect(before).toContain('"rootLibrary":null');
    await button(page, 'Settings').click();
    await button(page, 'Catalogue').click();

    // The screen asks for the application's sheet, whose "Apply" stores the choice.
    await choose(page, 'domains-library-screens-libraryscreen--default-screen');
    await story(page).getByRole('button', { name: 'Sort and filter' }).click();
    await choose(page, 'domains-library-components-filtersbottomsheet--album');
    await button(page, 'Open').click();
    await page.getByRole('radio', { name: 'Album reverse order' }).click();
    await button(page, 'Apply').click();

    await choose(page, 'domains-library-components-pendingitemsbottomsheet--with-all-kinds');
    await button(page, 'Open').click();
    await expect(page.getByText('Uploading… 13MB / 54MB')).toBeVisible();

    await close(page);
    await button(page, 'View details').click();
    await expect(page.getByTestId('pending-row')).toHaveText([/Take.*Uploading… [\d.]+MB \/ 60MB/]);
    expect(await storedSort()).toBe(before);
  });

  test("a story's track counts neither in analytics nor towards the rating prompt, and the next real one does", async ({
    page,
    service,
    openSignedIn,
  }) => {
    const storedUse = () => page.evaluate(() => localStorage.getItem('AppReview_HasDoneMajorAction'));
    const played = () => service.control.analytics({ event: 'Asset Played' });
    await page.clock.install();
    await openSignedIn('/catalogue?story=domains-messages-components-attachments-audio--default');
    await story(page).getByRole('button', { name: /^Play/ }).first().click();
    await expectToHear(page, 1);
    await close(page);
    await expect(libraryRow(page, 'Morning Master')).toBeVisible();
    expect(await storedUse()).toBeNull();

    await libraryRow(page, 'Morning Master').click();
    await expect.poll(storedUse).toBe('true');
    await outwait(page, () => expect(JSON.stringify(played())).toContain('Morning Master'));
    expect(played()).toHaveLength(1);
  });

  test('the comparison sounds, also with volume match, until its story is left', async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/catalogue?story=domains-library-components-previewabplayer--default');
    await page.getByRole('checkbox', { name: 'Volume match' }).click();
    await button(page, 'Play').click();
    await expectToHear(page, 1);
    await choose(page, 'domains-library-components-previewpreparing--progress');
    await expectSilence(page);
  });
});

test('in a release its address leads to the library', async ({ page, openSignedIn }) => {
  await openSignedIn('/catalogue');
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  await expect(story(page)).toHaveCount(0);
});
