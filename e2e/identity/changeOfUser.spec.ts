/*
 * Tests what is left of a member once the sign-in ends, be it by logging out, by a session ended
 * from outside or by a deleted account. Each test first gives the member something to leave
 * behind, such as music, a sort order, files or an open sheet, then ends the session and looks for
 * it in the page, the storage and the service. Often another user signs in afterwards, in the same
 * tab, to find nothing of the former. Several tests open a second tab in the same context, because
 * tabs share some storage, and one must not clear or inherit what belongs to the other.
 */
import type { TestService } from '../../service/src/testing';
import { fullPlayer, miniPlayer, openFullPlayer, playTrack } from '../player/player';
import { expectSilence } from '../support/ear';
import { mailedLink } from '../settings/steps';
import { storedFiles, storedValues } from '../support/leftovers';
import { outwait } from '../support/outwait';
import { button, sheet, tab } from '../support/steps';
import { Alex, Robin, expect, test } from '../support/test';
import { download, pressDownload } from '../support/transfers';
import { continueAs, endSessionFromOutside } from './signIn';

// With its fades, the screen that leaves is drawn for a while longer than it exists.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test("logging out stops the music, and the next user finds none of the former's things", async ({
  page,
  service,
}) => {
  // Always in the order Alex, Robin: the pair goes from [1, 0] to [0, 0] at logging out, and to
  // [0, 1] when Robin signs in.
  const pushDevices = () => [Alex, Robin].map((userId) => service.control.pushDevices({ userId }));
  await page.goto('/');
  await continueAs(page, 'Alex Rivers');
  await playTrack(page, 2);
  await expect.poll(pushDevices).toEqual([1, 0]);

  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();
  await expectSilence(page);
  await expect.poll(pushDevices).toEqual([0, 0]);
  expect(service.control.requests({ name: 'logout' })).toHaveLength(1);
  // Polled, as the sign-in page may show before the storage has been cleared.
  await expect.poll(() => storedValues(page)).not.toMatch(/alex-rivers@|Alex Rivers|refreshToken/);
  // Excluding the closing brace keeps the match within one stored object, so a later entry that
  // mentions alex does not count.
  await expect.poll(() => storedValues(page)).not.toMatch(/-userInfo[^}]*alex/);

  // The browser's history still holds the member's screens, and going back must not bring them up
  // again.
  await page.goBack();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();

  // While the backend says nothing, a cache that was kept would show its rows.
  service.control.fail({ name: 'myLibrary', delayMs: 600_000 });
  // Counted beforehand, so that the poll can tell the new user's request from those of the former
  // one.
  const asked = service.control.requests({ name: 'myLibrary' }).length;
  await continueAs(page, 'Robin Hale');
  await expect.poll(() => service.control.requests({ name: 'myLibrary' }).length).toBeGreaterThan(asked);
  await expect.poll(pushDevices).toEqual([0, 1]);
  await button(page, 'Settings').click();
  await expect(page.getByText('Robin Hale')).toBeVisible();
  await expect(page.getByText(/Alex|Track 02|Sign up for FREE!/)).toHaveCount(0);
});

test('logging out forgets how the library was sorted, in that tab alone', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  // Both tabs are signed in at once, Robin here and Alex in the first. The sort order set in the
  // first must neither show up here nor be lost when this one logs out, and must go when the first
  // logs out itself.
  const second = await context.newPage();
  await second.goto('/');
  // Gives Robin's library a row to wait for, so that the missing badge is checked on a loaded
  // list.
  service.control.addItem({ userId: Robin, name: 'Own Song' });
  await continueAs(second, 'Robin Hale');
  await openSignedIn();
  await button(page, 'Sort and filter').click();
  await page.getByRole('radiogroup', { name: 'Sort' }).getByRole('radio').last().click();
  await button(page, 'Apply').click();
  await expect(page.getByTestId('filter-badge-id')).toBeVisible();

  await second.reload();
  await expect(second.getByText('Own Song')).toBeVisible();
  await expect(second.getByTestId('filter-badge-id')).toHaveCount(0);
  await button(second, 'Settings').click();
  await button(second, 'Log out').click();
  await expect(second.getByText('Sign up for FREE!')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('filter-badge-id')).toBeVisible();

  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  await continueAs(page, 'Alex Rivers');
  // Awaited first, because before the library is there the badge would be missing anyway.
  await expect(button(page, 'Sort and filter')).toBeVisible();
  await expect(page.getByTestId('filter-badge-id')).toHaveCount(0);
});

test('a session that ends under an open sheet takes the sheet and the music with it', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 3);
  await openFullPlayer(page);

  await endSessionFromOutside(page, service);
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
  await expectSilence(page);

  service.control.addItem({ userId: Robin, name: 'Own Song' });
  await continueAs(page, 'Robin Hale');
  // A list with one entry demands exactly one row, so any row left over from Alex fails the check.
  await expect(page.getByTestId('library-row')).toHaveText([/Own Song/]);
  await expect(fullPlayer(page)).toHaveCount(0);
  await expect(miniPlayer(page)).toHaveCount(0);
});

test('a download ends with the session, and the earlier ones leave the device', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await download(page, 'Track 02');
  expect(await storedFiles(page)).toHaveLength(1);
  // Stalls a single transfer partway, so that it is still running when the session ends.
  service.control.disturbTransfers({ direction: 'download', stallAfterBytes: 500_000, times: 1 });
  const transfer = page.waitForResponse(/disposition/);
  await pressDownload(page, 'Track 01');
  const request = (await transfer).request();

  await endSessionFromOutside(page, service);
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
  // The request itself has to be aborted; a download that only vanished from the screen would go
  // on in the background.
  await expect.poll(() => request.failure()?.errorText).toBe('net::ERR_ABORTED');
  await expect(button(page, 'Log in')).toBeVisible();
  expect(await storedFiles(page)).toEqual([]);
});

// The first tab has a finished file, the second a transfer that is held up. Logging out in the
// first must delete its own file and leave the other transfer able to finish.
test('logging out takes the files of its own tab, and leaves those of the others alone', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  const second = await context.newPage();
  await second.goto('/');
  await continueAs(second, 'Alex Rivers');
  await openSignedIn();
  await download(page, 'Track 02');
  service.control.disturbTransfers({ direction: 'download', stallAfterBytes: 500_000, times: 1 });
  const saved = second.waitForEvent('download');
  await pressDownload(second, 'Track 01');
  // Makes sure the transfer has come as far as it can before the other tab logs out. The 500,000
  // bytes read as 488.28 KB at 1024 bytes each or as 500 KB at 1000, and the pattern takes both.
  await expect(second.getByText(/^[45]\d\d(\.\d+)? KB of /)).toBeVisible();

  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Lets the stalled transfer run to its end, which shows that the logout next door did not break
  // it.
  service.control.calmTransfers();
  await saved;
  // Asked from the first tab, yet it lists the file of the second, as both see the same storage.
  // Track 02, which was its own, is gone.
  expect(await storedFiles(page)).toEqual(['Track 01.wav']);

  // Once its tab is closed, the remaining file belongs to nobody, and the next load of the other
  // tab has to clear it away.
  await second.close();
  await page.reload();
  // A look at a folder that is just being deleted fails.
  await expect(async () => expect(await storedFiles(page)).toEqual([])).toPass();
});

test('a link that waits to be copied is not left for the next user', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await expect(page.getByText('Track 02')).toBeVisible();
  await tab(page, 'Sessions').click();
  await button(page, 'Share Thursday mix review').click();
  // The link has to be there before the session ends, or the sheet would hold nothing worth taking
  // away.
  await expect(sheet(page, 'Share')).toContainText('/rooms/');
  await endSessionFromOutside(page, service);
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
  await expect(sheet(page, 'Share')).toHaveCount(0);
});

test('the toast of a failed sign-in goes with the next sign-in', async ({ page, service }) => {
  await page.goto('/');
  // The failure is used up by the first attempt: the second one goes through with nothing reset in
  // between.
  service.control.fail({ name: 'ReconcileUser', error: 'Broken' });
  await continueAs(page, 'Alex Rivers');
  await expect(page.getByRole('alert')).toContainText('An error occurred.');
  await continueAs(page, 'Alex Rivers');
  await expect(page.getByText('Track 02')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test("a second tab's events carry nothing of the member in the first", async ({ page, context, service }) => {
  const events = (event: string) => service.control.analytics({ event });
  // Installed on the context, so that the second tab, opened later, runs on it as well.
  await context.clock.install();
  await page.goto('/');
  await continueAs(page, 'Alex Rivers');
  await outwait(page, () => expect(events('Logged In - Front End')).toHaveLength(1));
  await page.clock.fastForward(2000);

  const second = await context.newPage();
  await second.goto('/');
  await outwait(second, () => expect(events('Application Opened')).toHaveLength(2));
  // The first 'Application Opened' came from the first tab, so index 1 is that of the second,
  // where nobody has signed in.
  const [ofAlex, ofNobody] = [events('Logged In - Front End')[0]!, events('Application Opened')[1]!];
  expect([ofAlex.userId, ofNobody.userId]).toEqual([Alex, undefined]);
  expect(ofNobody.anonymousId).not.toBe(ofAlex.anonymousId);
  expect(await storedValues(second)).not.toMatch(/-userInfo/);
});

/**
 * Deletes Alex's account by a direct request to the service, with the token taken from the mailed
 * link. The page under test takes no part in it, and has to find out through its own dealings with
 * the backend.
 */
async function deleteInAnotherTab(service: TestService) {
  await service.control.actAs({
    userId: Alex,
    query: 'mutation Delete($token: String!) { deleteUserAccount(token: $token) }',
    variables: { token: new URL(await mailedLink(service)).searchParams.get('token') },
  });
}

test('a member whose account is deleted in another tab ends at the sign-in with a word', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The library would hear of the deletion by itself.
  await openSignedIn('/sessions');
  await expect(page.getByText('Thursday mix review')).toBeVisible();
  await deleteInAnotherTab(service);
  // Opening another tab of the application makes it ask the backend again, and the refusal is what
  // ends the session.
  await tab(page, 'Releases').click();
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
  await expect(button(page, 'Log in')).toBeVisible();
});

test('so does one whose chat is still connecting', async ({ page, service, openSignedIn }) => {
  await page.clock.install();
  // Refused connections keep the chat from ever being ready, so the end of the account has to be
  // noticed while it is still trying.
  service.control.disturbChat({ rejectConnections: 1000 });
  await openSignedIn('/messages');
  await expect.poll(() => service.control.requests({ name: 'chatClient' }).length).toBeGreaterThan(0);
  // From here on it only tries to connect.
  await page.waitForTimeout(1500);
  await deleteInAnotherTab(service);
  await outwait(page, () =>
    expect(page.getByRole('alert')).toHaveText('Your session has expired.', { timeout: 100 }),
  );
});

test('so does one who is writing in a chat', async ({ page, service, openSignedIn }) => {
  await openSignedIn('/messages');
  await page.getByText('Ben Okafor', { exact: true }).click();
  const composer = page.getByLabel('Message Ben Okafor');
  await composer.waitFor();
  // From here on it asks the chat service only.
  await page.waitForTimeout(1500);
  await deleteInAnotherTab(service);
  // The text is typed but not sent: typing alone has to bring the ended session to light.
  await composer.fill('Are you there?');
  await expect(page.getByRole('alert')).toHaveText('Your session has expired.');
});
