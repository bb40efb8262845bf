/*
 * Covers writing to people picked in the "To:" line: which chat a message reaches, what survives
 * failures, and where the neighbouring screens lead. The tests pick recipients with the shared
 * helpers, often hold back, delay or fail a request in between, and then read the chat from the
 * service. That last step matters, since the page alone cannot show that a message went to the
 * right people. Several cases depend on a fixed order of answers or on a paused clock.
 */
import { attachFile, waitingItem } from '../chat/writing';
import { choose, expectTitle, holdRequests, shownText } from '../../support/steps';
import { expect, test } from '../../support/test';
import { chips, composer, NewMessage, pickContact, press, pressTwice, textsIn, toLine } from './people';

const FromAnn = 'Can we try it a half step lower?';
const FromBen = 'Brushes in the verse, sticks from the bridge on';

test('a track from the library goes to the chat of exactly those in the "To:" line', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await choose(page, 'Morning', 'Send to a chat');
  await pickContact(page, 'Ann');
  // Ann's chat is shown first, as she is the only recipient so far. Each further pick changes the
  // set of recipients, and with it the chat below.
  await expect(shownText(page, FromAnn)).toBeVisible();
  await pickContact(page, 'Ben');
  await pickContact(page, 'Maya');
  await expect(shownText(page, 'Rehearsal on Saturday at two?')).toBeVisible();
  await composer(page).fill('Learn this one');
  await press(page, 'Send');

  await expect
    .poll(() => service.control.chatMessages({ channelId: 'rehearsal-group' }).at(-1))
    .toMatchObject({ text: 'Learn this one', attachments: [{ assetId: 'morning' }] });
  // Ann's own chat still ends with her message, so the track went to the group and not also to the
  // first person picked.
  expect(textsIn(service, 'alex-ann').at(-1)).toBe(FromAnn);
});

test('a chat that loads late, or not at all, never stands under other names', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(NewMessage);
  // Ann's lookup is stopped before it reaches the service, so that its delay can be set after her
  // removal.
  const release = await holdRequests(page, 'createUsersChatChannel');
  await pickContact(page, 'Ann');
  await toLine(page).fill('Ben');
  await expect(page.getByRole('button', { name: /^Ben Okafor/ })).toBeVisible();
  await press(page, 'Remove Ann Sommer');
  await expect(shownText(page, 'CONTACTS')).toBeVisible();
  // The delay has to be claimed by Ann's lookup. It is set before the release, and the poll waits
  // until the service has counted that request; otherwise Ben's lookup could take it.
  service.control.fail({ name: 'createUsersChatChannel', delayMs: 1500 });
  release();
  await expect.poll(() => service.control.requests({ name: 'createUsersChatChannel' })).toHaveLength(1);
  // The listener is registered before Ben is picked. Some responses have no readable body, and the
  // catch turns those into an empty text instead of failing the wait.
  const annsLookup = page.waitForResponse(async (response) =>
    (await response.text().catch(() => '')).includes('"id":"alex-ann"'),
  );
  await pickContact(page, 'Ben');
  // Ann's answer has now arrived after Ben was picked. If it replaced his chat, the message below
  // would go to her.
  await annsLookup;
  await composer(page).fill('Only for you');
  await press(page, 'Send');
  await expect.poll(() => textsIn(service, 'alex-ben').at(-1)).toBe('Only for you');

  service.control.fail({ name: 'createUsersChatChannel', error: 'Down' });
  await pickContact(page, 'Theo');
  // The recipients are now Ben and Theo, whose lookup fails. Ben's own chat must not stay visible
  // under both names, and there must be nowhere to write until the retry succeeds.
  await expect(chips(page)).toHaveCount(2);
  await expect(shownText(page, 'Something went wrong')).toBeVisible();
  await expect(shownText(page, FromBen)).toBeHidden();
  await expect(composer(page)).toBeHidden();
  await press(page, 'Retry');
  await expect(composer(page)).toBeVisible();
  await expect(shownText(page, FromBen)).toBeHidden();
});

test('recipients and words outlast a time offline', async ({ page, context, service, openSignedIn }) => {
  await openSignedIn('/messages/to');
  // Without the query parameter in `NewMessage` the line asks for user names only, and no longer
  // for emails.
  await expect(toLine(page)).toHaveAttribute('placeholder', 'Type user names');
  await pickContact(page, 'Ben');
  await composer(page).fill('Half a thought');
  await context.setOffline(true);
  await expect(shownText(page, 'Looks like you’re offline')).toBeVisible();
  await context.setOffline(false);
  await press(page, 'Send');
  await expect.poll(() => textsIn(service, 'alex-ben').at(-1)).toBe('Half a thought');
});

test('a failed search of the network is repeated only on "Retry"', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(NewMessage);
  await toLine(page).fill('Mar');
  // Ann's disappearance shows that the filter for "Mar" has taken effect before the network is
  // opened with it.
  await expect(shownText(page, 'Ann Sommer')).toBeHidden();
  service.control.fail({ name: 'networkUsersAutocomplete', error: 'Down' });
  await press(page, /^Browse TAVRO Network/);
  await press(page, 'Retry');
  await expect(shownText(page, 'Cleo Marsh')).toBeVisible();
  await expect(shownText(page, 'Theo Marchetti')).toBeHidden();
  // One request failed and one came from "Retry", so nothing was repeated in between. The count is
  // taken before the search is cleared, which may ask again.
  expect(service.control.requests({ name: 'networkUsersAutocomplete' })).toHaveLength(2);
  await press(page, 'Clear search');
  await expect(shownText(page, 'Robin Hale')).toBeVisible();
  await expect(shownText(page, 'Dan Ito')).toBeHidden();
});

test('the members of a group lead to their profiles, and a profile to the chat', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/messages/rehearsal-group');
  await press(page, /^Ann Sommer, Ben Okafor/);
  // A locator is looked up anew at each use, so this one still works after the failed profile has
  // been closed.
  const member = page.getByRole('dialog', { name: 'Profiles' }).getByRole('button', { name: /^Ben Okafor/ });
  service.control.fail({ name: 'networkUser', error: 'Down' });
  await member.click();
  await expect(shownText(page, 'Oops! Something went wrong!')).toBeVisible();
  // Escape closes only the profile. The list of members stays open beneath it, which is why the
  // same member can be pressed again.
  await page.keyboard.press('Escape');
  await member.click();
  await expect(shownText(page, 'Drummer, Percussionist')).toBeVisible();
  await press(page, 'Message');
  await expect(shownText(page, FromBen)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('in a chat of two the profile starts a session, in one room for two presses', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/messages/alex-ben');
  await page.getByRole('button', { name: 'Profile of Ben Okafor' }).first().click();
  const opening = context.waitForEvent('page');
  // The search is limited to the dialog, because the channel's header has a button with the same
  // name.
  await pressTwice(page.getByRole('dialog'), 'Start a session');
  await opening;
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(service.control.requests({ name: 'CreateSessionUrl' })).toHaveLength(1);
});

test('a press on a contact counts although the typed text comes to rest under the finger', async ({
  page,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn(NewMessage);
  // The pointer is placed on the contact before anything is typed, so the later press needs no
  // movement.
  await page.getByRole('button', { name: /^Ben Okafor/ }).hover();
  // The clock can only be paused at a time still to come, hence the five seconds added to the
  // page's own time. From here on, time passes only through `runFor`.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);
  await toLine(page).fill('Be');
  await page.clock.runFor(350);
  // The text is 350 ms old when the button goes down and 550 ms old when it comes up. A list that
  // is replaced in between would take the contact from under the pointer, and the click would be
  // lost.
  await page.mouse.down();
  await page.clock.runFor(200);
  await page.mouse.up();
  await page.clock.resume();
  await expect(chips(page)).toHaveCount(1);
});

test('a reload above the "To:" line returns to it', async ({ page, openSignedIn }) => {
  await openSignedIn(NewMessage);
  // Three screens and two ways to leave them make six rounds. Each types the address again,
  // because the row that offers the mail depends on it.
  for (const [row, title] of [
    [/Send invite by email/, 'Invite'],
    [/^Browse TAVRO Network/, 'Browse TAVRO Network'],
    [/^Invite from my contact list/, 'Invite contact'],
  ] as const)
    for (const leave of [() => page.goBack(), () => page.reload()]) {
      await toLine(page).fill('juno@example.com');
      await shownText(page, 'Send invite by email').waitFor();
      await press(page, row);
      await expectTitle(page, title);
      await leave();
      await expect(toLine(page)).toHaveAttribute('placeholder', 'Type names or emails');
    }
});

test('a file attached for earlier recipients does not wait in their chat afterwards', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/messages');
  await press(page, 'New conversation');
  await press(page, 'Direct message');
  await pickContact(page, 'Ann');
  await attachFile(page, 'service/src/features/chatAssets/samples/cover.jpg');
  await expect(waitingItem(page, 'cover.jpg')).toBeVisible();
  // A second recipient turns Ann's chat into another one while her file is still waiting.
  await pickContact(page, 'Ben');
  await expect(chips(page)).toHaveCount(2);
  await press(page, 'Back');

  // Opened from the list, Ann's own chat must not show the file that was left behind. The composer
  // is awaited first, since an unloaded chat would also show no file.
  await press(page, /^Ann Sommer Can we/);
  await expect(composer(page)).toBeVisible();
  await expect(waitingItem(page, 'cover.jpg')).toBeHidden();
});
