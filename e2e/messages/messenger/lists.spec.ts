/*
 * Checks the lists of chats and channels: their order, unread marks and badge, search,
 * recommendations and loading of further pages. The tests change the data through the service
 * while a list is open and wait for the page to follow. Several of them repeat an action after a
 * refusal, or look at a second device, to show that the list and the service still agree.
 */
import { goBack, refresh, searchField } from '../../library/browse';
import { button, shownText, toast } from '../../support/steps';
import { Alex, Ben, expect, Robin, test } from '../../support/test';
import { badge, expectFirstRows, mark, row, rows, swipeAndPress } from './messenger';

test('a message moves its chat up and marks it, and reading it in one tab clears the mark in the other', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  await openSignedIn('/messages');
  // The second device belongs to the same user, so reading on one must also count on the other.
  const other = await openSecondDevice('/messages', Alex);
  for (const each of [page, other]) await expectFirstRows(each, ['Ann Sommer', 'Ben Okafor']);
  // Read before the message is posted, so the checks below hold whatever number of unread chats
  // the data starts with.
  const unread = service.control.chatUser({}).unreadChannels;

  service.control.postMessage({ channelId: 'alex-ben', userId: Ben, text: 'Drums are done' });
  for (const each of [page, other]) {
    await expectFirstRows(each, ['Ben Okafor', 'Ann Sommer']);
    await expect(row(each, 'Ben Okafor')).toContainText('Drums are done');
    await expect(mark(each, 'Ben Okafor', 'Unread')).toBeVisible();
    await expect(badge(each, unread + 1)).toBeVisible();
  }

  await row(page, 'Ben Okafor').click();
  // Opening the chat on the first device is enough: nothing is pressed on the second.
  await expect(mark(other, 'Ben Okafor', 'Unread')).toBeHidden();
  await page.goBack();
  for (const each of [page, other]) await expect(badge(each, unread)).toBeVisible();
});

test('what happened during a time offline shows when the network is back', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/channels');
  await expectFirstRows(page, ['Demo Band', 'Spring Tour', 'Label News']);
  const unread = service.control.chatUser({}).unreadChannels;

  await context.setOffline(true);
  // Ends the open connections from the side of the service as well, so what happens next can't
  // arrive through them.
  service.control.dropSockets();
  await expect(shownText(page, 'Looks like you’re offline')).toBeVisible();
  // Without a role Alex is no longer a member. Of the three rows two must remain, even though no
  // event told the page of the loss while it was offline.
  service.control.setChannelRole({ channelId: 'spring-tour', userId: Alex, role: null });
  service.control.postMessage({ channelId: 'label-news', userId: 'nils-eide', text: 'New dates' });
  await context.setOffline(false);

  await expectFirstRows(page, ['Label News', 'Demo Band']);
  await expect(rows(page)).toHaveCount(2);
  await expect(mark(page, 'Label News', 'Unread')).toBeVisible();
  await expect(badge(page, unread + 1)).toBeVisible();
});

test('a chat is muted, hidden, found by a search and unhidden', async ({ page, service, openSignedIn }) => {
  await openSignedIn('/messages');
  await swipeAndPress(page, 'Ann Sommer', 'Mute');
  await expect(mark(page, 'Ann Sommer', 'Muted')).toBeVisible();
  // Muting also takes away the unread mark that the chat had.
  await expect(mark(page, 'Ann Sommer', 'Unread')).toBeHidden();

  service.control.fail({ name: 'chatHide', status: 403 });
  await swipeAndPress(page, 'Dan Ito', 'Hide');
  await expect(toast(page, 'Sorry an error occurred')).toBeVisible();
  // Ben's chat vanishes while Dan's stays. Waiting for the first shows that hiding works, so the
  // second is still there because of the refusal.
  await swipeAndPress(page, 'Ben Okafor', 'Hide');
  await expect(row(page, 'Ben Okafor')).toBeHidden();
  await expect(row(page, 'Dan Ito')).toBeVisible();

  // The search also finds hidden chats, which is the way to bring one back.
  await searchField(page).fill('okafor');
  await expect(mark(page, 'Ben Okafor', 'Hidden')).toBeVisible();
  await swipeAndPress(page, 'Ben Okafor', 'Unhide');
  await expect(mark(page, 'Ben Okafor', 'Hidden')).toBeHidden();
  await button(page, 'Clear search').click();
  await expectFirstRows(page, ['Ben Okafor', 'Ann Sommer']);
});

test('a search always ends, keeps the cursor and stays on its own tab', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/messages');
  await searchField(page).pressSequentially('zz');
  await expect(shownText(page, 'No matching results')).toBeVisible();
  await expect(searchField(page)).toBeFocused();
  // Typing goes to whatever has the focus, so this needs the cursor to be in the field still. One
  // letter more and one less lead back to the same words, and that search must end too.
  await page.keyboard.type('z');
  await page.keyboard.press('Backspace');
  await expect(shownText(page, 'Loading...')).toBeHidden();

  service.control.fail({ name: 'chatChannels', status: 403 });
  await searchField(page).fill('priya');
  await button(page, 'Retry').click();
  // An array asks for exactly these rows, so nothing from the list before the search may be left.
  await expect(rows(page)).toHaveText([/Priya Nair/]);

  // "Demo Band" doesn't match "priya", so it can be visible only if the words didn't come along to
  // this tab.
  await page.getByRole('tab', { name: 'Channels' }).click();
  await expect(row(page, 'Demo Band')).toBeVisible();
});

test('a new member joins a recommended channel, leaves it, and the way back doesn’t join it again', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Needs the description after the name, which tells the recommendation from the row of the
  // joined channel.
  const recommended = page.getByRole('button', { name: /^Beat Makers Share loops/ });
  await openSignedIn('/channels', Robin);
  await expect(shownText(page, 'Pretty quiet in here')).toBeVisible();
  // A conversation of another type is added for the same user. It must not turn up among the
  // channels, where one row is expected later.
  service.control.addChannels({ count: 1, userId: Robin, type: 'user' });
  await recommended.click();
  await expect(page.getByRole('dialog')).toContainText('Kofi Mensah');
  await button(page, 'Join channel').click();
  await expect(shownText(page, 'A rice jar makes a better shaker than my shaker')).toBeVisible();
  await expect(button(page, 'Start a session')).toBeVisible();

  await goBack(page);
  await expect(rows(page)).toHaveText([/Beat Makers/]);
  await expect(recommended).toBeHidden();
  await expect(shownText(page, 'RECOMMENDATIONS')).toHaveCount(1);

  // Must start inside the channel and ends at the empty list, so the caller can go straight on to
  // the recommendation.
  async function leave() {
    await button(page, 'More actions').click();
    await button(page, 'Leave').click();
    await button(page.getByRole('dialog', { name: 'Confirm' }), 'Leave').click();
    await expect(shownText(page, 'Pretty quiet in here')).toBeVisible();
  }
  await row(page, 'Beat Makers').click();
  await leave();
  await expect(toast(page, 'You have left the channel')).toBeVisible();
  // Leaving gives one message in total, not one for the list and one for the channel.
  await expect(page.getByRole('alert')).toHaveCount(1);

  await recommended.click();
  await button(page, 'Join channel').click();
  await leave();
  // The browser's own step back comes after the screen's.
  await expect(page).toHaveURL(/\/channels$/);
  // Forward leads to the address of the channel just left. It must show that the user isn't a
  // member and not repeat the joining.
  await page.goForward();
  await expect(shownText(page, 'You’re not a member of this channel.')).toBeVisible();
});

test('every tab survives a reload', async ({ page, openSignedIn }) => {
  await openSignedIn('/channels');
  await expect(row(page, 'Demo Band')).toBeVisible();
  // Begins with "Messages" because the page opens on "Channels", so every press really changes the
  // tab before the reload.
  for (const [name, text] of [
    ['Messages', 'Ben Okafor'],
    ['Channels', 'Demo Band'],
    ['Sessions', 'MY ROOMS'],
  ] as const) {
    await page.getByRole('tab', { name, exact: true }).click();
    await expect(shownText(page, text)).toBeVisible();
    await page.reload();
    await expect(shownText(page, text)).toBeVisible();
    await expect(badge(page, 3)).toBeVisible();
  }
});

test('a recommendation without a channel is logged and left out', async ({ page, service, openSignedIn }) => {
  // Makes two recommendations, of which only the second points to a channel.
  const items = [null, 'beat-makers'].map((chatChannelId, index) => ({
    __typename: 'Project',
    id: `${index}`,
    name: '',
    chatChannelId,
  }));
  service.control.fail({
    name: 'Recommendations',
    data: { recommendations: { __typename: 'Recommendations', items } },
  });
  await openSignedIn('/channels');
  await expect(shownText(page, 'Beat Makers')).toBeVisible();
  // Polled because the log reaches the service after the page has drawn. Exactly one entry may be
  // there: the complete recommendation causes none.
  await expect
    .poll(() => service.control.logs({ message: '[ChannelRecommendations] "chatChannelId" is not defined' }))
    .toHaveLength(1);

  // The prepared answer served one request, so refreshing brings the ordinary recommendations
  // back.
  await refresh(page);
  await expect(shownText(page, 'Songwriters’ Circle')).toBeVisible();
});

test('a tap opens the chat that the finger came down on, although a message moves the rows', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Installed before the page opens, so that the timers of the page run on this clock from the
  // start.
  await page.clock.install();
  await openSignedIn('/messages');
  await expectFirstRows(page, ['Ann Sommer', 'Ben Okafor']);
  const { y } = (await row(page, 'Ann Sommer').boundingBox())!;
  // The clock can only be paused at a moment still to come, hence the five seconds added to the
  // time of the page.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);

  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: y + 30 }] });
  service.control.postMessage({ channelId: 'alex-ben', userId: Ben, text: 'Drums are done' });
  await expect(row(page, 'Ben Okafor')).toContainText('Drums are done');
  // The finger stays down for 100 ms of the page's time, however long the message took to arrive
  // in real time.
  await page.clock.runFor(100);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.clock.resume();
  // The touch began on Ann's row, so her chat opens, although the new message belongs above it.
  // The list shows the new order after the step back.
  await expect(page).toHaveURL(/alex-ann/);
  await page.goBack();
  await expectFirstRows(page, ['Ben Okafor', 'Ann Sommer']);
});

test('a next page that fails says so, and comes at the second try', async ({
  page,
  service,
  openSignedIn,
}) => {
  // One page doesn't hold 31 channels, so the oldest one comes only with a further request.
  service.control.addChannels({ count: 31, userId: Robin });
  await openSignedIn('/channels', Robin);
  // Puts the pointer over the list, because the wheel scrolls what lies under it.
  await row(page, 'Channel 031').hover();
  const oldest = row(page, 'Channel 001');
  // Enough failures for repeated requests as well: the page may ask again while the test keeps
  // scrolling.
  service.control.fail({ name: 'chatChannels', status: 403, times: 100 });
  const retry = button(page, 'Couldn’t load more conversations. Try again');
  // Scrolls and looks in turns until the button is in view. The short timeout keeps one round from
  // waiting long before the next turn of the wheel.
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(retry).toBeInViewport({ timeout: 200 });
  }).toPass();
  await expect(oldest).not.toBeAttached();

  // Ends the failures that are still left over, or the second try would be refused as well.
  service.control.heal();
  await retry.click();
  await expect(oldest).toBeAttached();
  await expect(retry).toBeHidden();
});

test('a cover fades out under the name that overlaps it', async ({ page, openSignedIn }) => {
  await openSignedIn('/channels', Robin);
  await page.getByRole('button', { name: /^Beat Makers/ }).click();
  const name = page.getByRole('dialog').getByText('Beat Makers');
  // Hovering scrolls the name into view and waits until it stands still. The point measured next
  // must lie within the window to find any layers.
  await name.hover();
  const layers = await name.evaluate((element) => {
    const { x, y } = element.getBoundingClientRect();
    // The elements come topmost first, and those that are neither picture nor gradient are
    // dropped. The name, a gradient and the cover give "fade", "picture"; a cover drawn over its
    // gradient would give the reverse and fail.
    return document.elementsFromPoint(x + 1, y + 1).flatMap((layer) => {
      if (layer.localName === 'img') return 'picture';
      return getComputedStyle(layer).backgroundImage.includes('gradient') ? 'fade' : [];
    });
  });
  expect(layers.slice(0, 2)).toEqual(['fade', 'picture']);
});
