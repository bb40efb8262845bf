/*
 * Covers the channel screen as a whole: who may open it and write, what its title, mentions and
 * avatars lead to, how threads, pictures and videos open over it, and how Back and Forward move
 * between these layers. Most changes come through the service's controls while the page is open,
 * so the screen has to follow them without a reload. Several tests stack one channel on another
 * and check what happens to the one beneath.
 */
import type { Page } from '@playwright/test';
import { AlexConnections } from '../../../service/src/features/members/people';
import { button, confirm, pressTwice } from '../../support/steps';
import { Alex, Ben, expect, Robin, test } from '../../support/test';
import { choose, DemoBand, field, menu, pathOf, reach, row, send, WithAnn } from './conversation';
import { openByPush } from './writing';

const back = (page: Page) => page.getByRole('button', { name: 'Back' }).click();

test('a channel that is not there, or not the member’s, leads to the messenger', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(WithAnn), Robin);
  // A count of one also catches a message shown twice.
  await expect(page.getByText('Channel not found')).toHaveCount(1);
  await expect(page).toHaveURL(/\/messages$/);
});

test('a channel that fails to load can be tried again, and its header follows a rename', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Repeated, so that attempts made by the app itself fail as well and the error stays until the
  // service is healed.
  service.control.fail({ name: 'chatChannels', status: 403, times: 99 });
  await openSignedIn(pathOf(DemoBand));
  await expect(page.getByText('Something went wrong').filter({ visible: true })).toBeVisible();
  service.control.heal();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(row(page, 'good ears')).toBeVisible();

  // The page isn't reloaded, so the new name must reach the open header by itself.
  service.control.changeChannel({ ...DemoBand, name: 'First Light' });
  await expect(page.getByRole('button', { name: 'First Light' })).toBeVisible();
});

test('a member who is removed sees no more of the channel, until they are let in again', async ({
  page,
  service,
  openSignedIn,
}) => {
  const membership = { channelId: 'spring-tour', userId: Alex };
  await openSignedIn(pathOf(membership));
  await expect(row(page, 'lend us the van')).toBeVisible();

  // A null role takes the membership away while the channel is on screen. The messages give way to
  // a notice, and both the field and the menu go.
  service.control.setChannelRole({ ...membership, role: null });
  await expect(page.getByText('You’re not a member of this channel.')).toBeVisible();
  await expect(field(page)).toHaveCount(0);
  await expect(button(page, 'More actions')).toBeHidden();

  // The messages must return in the same open page, with no reload or retry.
  service.control.setChannelRole({ ...membership, role: 'member' });
  await expect(row(page, 'lend us the van')).toBeVisible();
  await expect(button(page, 'More actions')).toBeVisible();
});

test('opening a community channel to join it ends with the right to write', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The first chatWatch answers a second late, so the member must end up able to write even when
  // that answer is slow.
  service.control.fail({ name: 'chatWatch', delayMs: 1000, times: 1 });
  await openSignedIn('/messages/beat-makers?channelType=Project&isUserJoiningCommunityChannel=true', Robin);
  await send(page, 'Hello everybody');
  await expect
    .poll(() => service.control.chatMessages({ channelId: 'beat-makers' }).at(-1)?.text)
    .toBe('Hello everybody');
});

test('the title, a mention and an avatar lead to profiles, and only the avatar’s can be reported', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Without exact the name would match as a substring, and the dialog "Profiles" would count as
  // well.
  const profile = page.getByRole('dialog', { name: 'Profile', exact: true });
  const more = profile.getByRole('button', { name: 'More actions' });
  const group = { channelId: 'rehearsal-group' };
  service.control.postMessage({ ...group, text: 'Ask @Ben Okafor', mentionedIds: [Ben] });
  // The id is kept for the end, where the report must name this message and not the one posted
  // before it.
  const { id } = service.control.postMessage({ ...group, text: 'He has the key' });
  await openSignedIn(pathOf(group));

  // The title names two people and counts the third, while the dialog lists all three.
  await page.getByRole('button', { name: 'Ann Sommer, Ben Okafor + 1' }).click();
  const people = page.getByRole('dialog', { name: 'Profiles' });
  await expect(people.getByRole('button')).toHaveText([/Ann Sommer/, /Ben Okafor/, /Maya/]);
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: '@Ben Okafor' }).click();
  await expect(profile.getByText('Ben Okafor')).toBeVisible();
  // Opened from a mention, the profile has no menu and so no way to report.
  await expect(more).toHaveCount(0);
  await page.keyboard.press('Escape');

  await row(page, 'He has the key').getByRole('button', { name: 'Profile of Ann Sommer' }).click();
  await more.click();
  await page.getByRole('button', { name: 'Report user' }).click();
  await confirm(page, 'Report');
  await expect(page.getByText('This user has been reported for moderation.')).toBeVisible();
  // The report carries the message whose avatar was pressed, which is how moderation can tell what
  // it is about.
  expect(service.control.chatFlags()).toMatchObject([{ messageId: id }]);
});

test('a viewer reads, and has nothing to write with', async ({ page, openSignedIn }) => {
  await openSignedIn('/messages/label-news');
  await expect(row(page, 'spring sampler')).toBeVisible();
  // A count of zero is asked only after a message has appeared, since an unloaded page has no
  // field either.
  await expect(field(page)).toHaveCount(0);
});

test('a thread under another channel and its thread is as it was left, and replies go to it', async ({
  page,
  service,
  openSignedIn,
}) => {
  const { id } = service.control.postMessage({ ...WithAnn, text: 'Which key?' });
  await openSignedIn(pathOf(DemoBand));
  // The double click must open the thread once. A second copy would show at the end, where one
  // Back has to lead from the thread to the channel.
  await (await reach(page, /3 replies/)).dblclick();
  // Left unsent on purpose: this draft has to survive the visit to the other channel and its
  // thread.
  await field(page).fill('Daybreak last');

  // This reply belongs to a channel that isn't on screen, so it arrives as a banner, and the
  // banner leads there.
  service.control.postMessage({ ...WithAnn, text: 'D, I think', parent_id: id });
  await page.getByTestId('push-notification').getByText('D, I think').click();
  await page.getByRole('button', { name: /1 reply/ }).click();
  await expect(row(page, 'D, I think')).toBeVisible();
  // From Ann's thread to her channel. "Agreed" is sent there, and the next Back returns to the
  // first thread.
  await back(page);
  await send(page, 'Agreed');
  await back(page);

  await expect(row(page, 'Morning second')).toBeVisible();
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  // The parent shows that the draft went out as a reply in its own thread, and not into a channel
  // opened since.
  await expect
    .poll(() => service.control.chatMessages(DemoBand).at(-1))
    .toMatchObject({ text: 'Daybreak last', parent_id: 'demo-thread' });
  expect(service.control.chatMessages(WithAnn).at(-1)).toMatchObject({ text: 'Agreed' });
  await back(page);
  // Three replies before, and one more from the draft.
  await expect(page.getByRole('button', { name: /4 replies/ })).toBeVisible();
});

test('a picture and a video open over the channel', async ({ page, openSignedIn }) => {
  await openSignedIn(pathOf(DemoBand));
  await (await reach(page, /^Video/)).click();
  // A growing position proves that the video plays by itself; a paused one would stay at 0.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.locator('video')).toHaveCount(0);

  await (await reach(page, /^Picture/)).click();
  await expect(page.getByRole('img', { name: 'Picture' })).toBeVisible();
  // The picture's element can be there before its data, so the end of the progress bar is awaited
  // too.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // The second press must not fall through to the channel or close it too. The picture's button
  // has to be in view again afterwards, without scrolling.
  await pressTwice(page.getByRole('button', { name: 'Close' }));
  await expect(page.getByRole('button', { name: /^Picture/ })).toBeInViewport();
});

test('a video falls silent out of sight, but not in a small window of its own', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(DemoBand));
  await (await reach(page, /^Video/)).click();
  const video = page.locator('video');
  const isPaused = () => video.evaluate(({ paused }: HTMLVideoElement) => paused);
  await expect.poll(isPaused).toBe(false);
  // A looping video doesn't pause at its end, so a pause read below has to come from the page
  // being hidden.
  await video.evaluate((element: HTMLVideoElement) => (element.loop = true));

  // Only the event is sent; no real small window opens.
  await video.dispatchEvent('enterpictureinpicture');
  await page.evaluate(() => {
    // An own property hides the getter that document inherits. It stays "hidden" for the rest of
    // the test, so leaving the small window happens out of sight.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  // A pause that must not come can't be polled for, so the test gives it three seconds to happen.
  await page.waitForTimeout(3000);
  expect(await isPaused()).toBe(false);
  await video.dispatchEvent('leavepictureinpicture');
  await expect.poll(isPaused).toBe(true);
});

test('a video that cannot be played says so', async ({ page, service, openSignedIn }) => {
  const attachments = [{ type: 'TavroVideoMessaging', previewUrl: `${service.url}/hc/en-us/` }];
  service.control.postMessage({ ...WithAnn, attachments });
  await openSignedIn(pathOf(WithAnn));
  await page.getByRole('button', { name: 'Video', exact: true }).click();
  await expect(page.getByText('An error occurred')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  // The failure stays within the video's layer, and the chat can be used after closing it.
  await expect(field(page)).toBeVisible();
});

test('the browser goes forward into a thread again', async ({ page, openSignedIn }) => {
  await openSignedIn(pathOf(DemoBand));
  await choose(page, 'good ears', 'Reply in thread');
  await expect(page.getByText('0 replies')).toBeVisible();
  await page.goBack();
  await expect(row(page, 'goosebumps')).toBeVisible();
  // The thread has no replies yet, and going forward must still bring it back.
  await page.goForward();
  await expect(page.getByText('0 replies')).toBeVisible();
});

test('the last of many who reacted can be scrolled to', async ({ page, service, openSignedIn }) => {
  const { id } = service.control.postMessage({ ...DemoBand, text: 'We got the slot' });
  // One reaction for each connection makes the list longer than the menu can show.
  for (const userId of AlexConnections) service.control.react({ id, userId, type: 'fire' });
  await openSignedIn(pathOf(DemoBand));
  // The reaction is a checkbox: a plain click would toggle it, while the right button opens the
  // list of people.
  await row(page, 'We got the slot').getByRole('checkbox').click({ button: 'right' });
  // The wheel acts on whatever lies under the pointer, so the pointer has to rest on the list
  // first.
  await menu(page).getByText('Ben Okafor').hover();
  await page.mouse.wheel(0, 3000);
  await expect(menu(page).getByText('Hugo Teixeira')).toBeInViewport();
});

test('a video falls silent under a channel that opens above it', async ({ page, service, openSignedIn }) => {
  const video = page.locator('video');
  await openSignedIn(pathOf(DemoBand));
  await (await reach(page, /^Video/)).click();
  await expect(video).toHaveJSProperty('paused', false);
  // Or its end would stop it.
  await video.evaluate((element: HTMLVideoElement) => (element.loop = true));
  await openByPush(page, service, WithAnn.channelId);
  await expect(row(page, 'Got a minute?')).toBeVisible();
  // Reading the property needs the element, so the video is still there beneath the other channel,
  // but paused.
  await expect(video).toHaveJSProperty('paused', true);
});

test('the browser goes back from the invitation to the channel that was just created', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/channels');
  await button(page, 'New conversation').click();
  await button(page, 'Channel').click();
  await page.getByPlaceholder('Channel name').fill('Winter EP');
  await button(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'Invite people' })).toBeVisible();
  // Back leads from the invitation to the new channel, and once more to the list: the form for the
  // name isn't visited again.
  await page.goBack();
  await expect(row(page, 'Channel Winter EP was created')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/channels$/);
});
