/*
 * Exercises the list of releases and the screens reached from it: row actions, search, import,
 * tabs and the wizard. Most tests act in the page and then look at the row's marks, the toasts or
 * the service's own records. Others change the service behind the page's back, by ending a review
 * or deleting as the same user, and expect the list to catch up. Held requests and cut connections
 * fix the order of events where the outcome depends on it.
 */
import {
  button,
  choose,
  confirm,
  entry,
  expectTitle,
  holdRequests,
  openMenu,
  pressTwice,
  sent,
  sheet,
  toast,
} from '../support/steps';
import { Alex, expect, test } from '../support/test';
import { pressInWizard, releaseRow, topTab, wizard } from './steps';

test('pausing, resuming, cancelling changes and deleting each show in the list at once', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  await choose(page, 'Golden Hour', 'Pause');
  await confirm(page, 'Pause');
  await expect(toast(page, 'Release paused')).toBeVisible();
  await expect(releaseRow(page, 'Golden Hour').getByRole('img', { name: 'PAUSED' })).toBeVisible();
  await choose(page, 'Golden Hour', 'Resume');
  await confirm(page, 'Resume');
  await expect(releaseRow(page, 'Golden Hour').getByRole('img', { name: 'PAUSED' })).toBeHidden();

  await openMenu(page, 'Wildflower');
  await page.getByRole('link', { name: 'Cancel changes' }).click();
  await confirm(page, 'Confirm');
  await expect(sheet(page, 'Confirm')).toBeHidden();
  await expect(releaseRow(page, 'Wildflower').getByRole('img', { name: 'ISSUE FOUND' })).toBeHidden();

  await choose(page, 'Fever Dream', 'Delete Release');
  // Two presses must lead to one request; the comparison below with a list of exactly one entry
  // would fail on a second.
  await pressTwice(button(sheet(page, 'Confirm'), 'Delete'));
  await expect(releaseRow(page, 'Fever Dream')).toBeHidden();
  expect(sent(service, 'deleteRelease')).toEqual([{ id: 'fever-dream' }]);
});

test('scrolling reaches the oldest release, whose cover fails, and a search finds or says so', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  // The wheel acts on whatever is under the pointer, so the pointer has to be over the list first.
  await releaseRow(page, 'Winter Sun').hover();
  const oldest = releaseRow(page, 'Basement Tapes, Vol. 1');
  // One turn of the wheel doesn't reach the end, so turning and looking are repeated together, 50
  // ms apart, until the oldest row is on screen.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(oldest).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await expect(oldest.getByLabel('NoImageOutlined')).toBeVisible();

  await page.getByRole('searchbox').fill('hour');
  await expect(page.getByTestId('release-row').filter({ visible: true })).toHaveCount(3);
  await page.getByRole('searchbox').fill('polka');
  await expect(page.getByText('No matching results')).toHaveCount(1);
  await button(page, 'Clear search').click();
  await expect(releaseRow(page, 'Rough Draft')).toBeVisible();
});

test('a first load that fails offers a retry, not the showcase', async ({ page, service, openSignedIn }) => {
  // Nine failures leave room for the application's own repeats; heal() clears the rest before the
  // button is pressed.
  service.control.fail({ name: 'myReleases', error: 'Down', times: 9 });
  await openSignedIn('/releases');
  await expect(button(page, 'Retry')).toBeVisible();
  service.control.heal();
  await button(page, 'Retry').click();
  await expect(releaseRow(page, 'Rough Draft')).toBeVisible();
});

test('an import takes only a store’s address, survives a failure, and ends in the wizard', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  await button(page, 'Add').click();
  await entry(page, 'Import a release').click();
  const address = page.getByRole('textbox', { name: /release URL/ });
  // A track's address is refused although the store is right; the album address further down is
  // accepted.
  await address.fill('https://open.spotify.com/track/1');
  await expect(page.getByText('Please enter a correct Spotify or Apple Music album URL')).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();

  // The request is answered, but without a draft to open, which the page has to treat as a
  // failure. The next press gets a real answer.
  service.control.fail({
    name: 'createDspReleaseMigration',
    data: { createDspReleaseMigration: { draftId: null } },
  });
  await address.fill('https://music.apple.com/us/album/open-water/17');
  await button(page, 'Continue').click();
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  await pressTwice(button(page, 'Continue'));
  await pressInWizard(page, 'Continue');
  await expect(wizard(page).getByRole('alert')).toHaveText('Every track needs its audio.');
  await pressInWizard(page, 'Save and close');
  // A single row here, and the total of 46 below, show that the double press on "Continue"
  // imported the release once.
  await expect(releaseRow(page, 'Open Water')).toHaveCount(1);
  expect(service.control.releases()).toHaveLength(46);
});

test('every top tab survives a reload, and earnings need their flag', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  for (const [name, text] of [
    ['Trends', 'TOP RELEASES'],
    ['Earnings', 'Withdrawals history'],
  ] as const) {
    await topTab(page, name).click();
    await expect(page).toHaveURL(`/releases/${name.toLowerCase()}`);
    await page.reload();
    // toBeInViewport is stricter than toBeVisible, which would also accept a tab laid out beyond
    // the edge of the screen.
    await expect(page.getByText(text)).toBeInViewport();
  }
  // The loop ends on the earnings tab, so the reload asks for an address whose tab has just been
  // switched off and has to fall back to the list.
  service.control.setFeatureFlags({ userId: 'alex-rivers', flags: { MB_DistributionEarnings: false } });
  await page.reload();
  await expect(releaseRow(page, 'Rough Draft')).toBeVisible();
  await expect(topTab(page, 'Earnings')).toBeHidden();
});

test('a reload on a release’s figures or in the wizard returns to the tab beneath', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/releases/trends');
  await page.getByText('Golden Hour').click();
  await expectTitle(page, 'Golden Hour');
  await page.reload();
  await expect(page.getByText('TOP RELEASES')).toBeInViewport();

  await topTab(page, 'My releases').click();
  // Each way of leaving gets a freshly opened wizard. The count of 0 demands that its frame is
  // removed, not just hidden.
  for (const leave of [() => page.goBack(), () => page.reload()]) {
    await choose(page, 'Rough Draft', 'Finish Release');
    await expect(wizard(page).getByText('Northbound')).toBeVisible();
    await leave();
    await expect(page.locator('iframe[src*="/releases/wizard/"]')).toHaveCount(0);
    await expect(releaseRow(page, 'Rough Draft')).toBeVisible();
  }
});

test('the list follows a review that ends, and what another device did once an action is refused', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  await expect(releaseRow(page, 'Paper Lanterns')).toBeVisible();
  // The row is already on screen and the page isn't reloaded, so the new mark has to come from an
  // update to the open list.
  service.control.endReview({ id: 'paper-lanterns', issue: 'The artwork is blurred.' });
  await expect(releaseRow(page, 'Paper Lanterns').getByRole('img', { name: 'ISSUE FOUND' })).toBeVisible();

  // Deletes the release directly at the service while the page still lists it. The page's own
  // deletion then finds nothing to delete, and still has to end with the row gone.
  await service.control.actAs({ userId: Alex, query: 'mutation { deleteRelease(id: "fever-dream") }' });
  await choose(page, 'Fever Dream', 'Delete Release');
  await confirm(page, 'Delete');
  await expect(toast(page, 'Release deleted')).toBeVisible();
  await expect(releaseRow(page, 'Fever Dream')).toBeHidden();
});

test('an action that ends after its question has gone leaves the next question open', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/releases');
  const letThrough = await holdRequests(page, 'deleteRelease');
  await choose(page, 'Fever Dream', 'Delete Release');
  await confirm(page, 'Delete');
  // Closes the question while its request is still held, so that the answer arrives when the next
  // question is already open.
  await page.keyboard.press('Escape');
  await choose(page, 'Golden Hour', 'Pause');
  await expect(page.getByText('Pause release?')).toBeVisible();
  letThrough();
  await expect(toast(page, 'Release deleted')).toBeVisible();
  // Confirming now proves that the late answer neither closed the second question nor took its
  // place.
  await confirm(page, 'Pause');
  await expect(toast(page, 'Release paused')).toBeVisible();
});

test('reviews that ended while the application was away show on return, without their pushes', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The exact name matters: "ISSUE FOUND" is also the beginning of "ISSUE FOUND IN CHANGES", and a
  // loose match would accept either.
  const mark = (title: string, name: string) =>
    releaseRow(page, title).getByRole('img', { name, exact: true });
  // Blocked before the page opens, so the stream never connects and can't deliver the ended
  // reviews.
  await page.route('**/stream?userId=*', (route) => route.abort());
  await openSignedIn('/releases');
  await expect(mark('Paper Lanterns', 'IN REVIEW')).toBeVisible();
  for (const id of ['paper-lanterns', 'neon-rain'])
    service.control.endReview({ id, issue: 'It is blurred.' });

  // The event alone stands for the return to the application; with the stream cut, it is what
  // prompts the list to ask again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(mark('Paper Lanterns', 'ISSUE FOUND')).toBeVisible();
  await expect(mark('Neon Rain', 'ISSUE FOUND IN CHANGES')).toBeVisible();
});
