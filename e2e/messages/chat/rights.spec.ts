/*
 * Checks that what a member is offered follows the rights the service grants, also when they
 * change while a screen is open. The tests open a channel, change a role or a channel setting
 * through service.control, and wait for the composer, header or menu to follow without a reload.
 * Answers about rights are held or refused in some tests, to see what is shown while they are
 * unknown. The clock is installed before each test, so that outwait can get past the app's waiting
 * times.
 */
import { holdAnswers } from '../network/people';
import { outwait } from '../../support/outwait';
import { button, confirm, holdRequests } from '../../support/steps';
import { Alex, Ben, expect, test } from '../../support/test';
import { choose, DemoBand, field, menu, openMenu, pathOf, row } from './conversation';
import { openTrack } from './writing';

/**
 * Spread into calls about roles and messages alike, so both concern Alex unless a later property
 * replaces the userId.
 */
const Tour = { channelId: 'spring-tour', userId: Alex };
const Closed = 'You’re not a member of this channel.';

test.beforeEach(({ page }) => page.clock.install());

test('the composer and the header follow the member’s role', async ({ page, service, openSignedIn }) => {
  await openSignedIn(pathOf(Tour));
  await field(page).fill('I can drive');

  service.control.setChannelRole({ ...Tour, role: 'viewer' });
  // As a viewer the member loses the whole field, yet the draft must be there again once the role
  // returns.
  await expect(field(page)).toHaveCount(0);
  await expect(button(page, 'Start a session')).toHaveCount(0);

  service.control.setChannelRole({ ...Tour, role: 'member' });
  await expect(field(page)).toHaveValue('I can drive');
  await expect(button(page, 'Start a session')).toBeVisible();
});

test('the menu comes with all that the member may do', async ({ page, openSignedIn }) => {
  // Held before the channel opens, so that the heading can be seen while the rights are still
  // unknown. Until they arrive there is no menu button, rather than a menu with entries missing.
  const release = await holdRequests(page, 'projectPermissions');
  await openSignedIn(pathOf(DemoBand));
  await expect(page.getByRole('heading', { name: 'Demo Band' })).toBeVisible();
  await expect(button(page, 'More actions')).toHaveCount(0);
  release();
  await button(page, 'More actions').click();
  await expect(button(page, 'Invite people')).toBeVisible();
});

test('rights that could not be asked for come back by themselves', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Refuses often enough that the app's own repeats don't get through before heal is called.
  service.control.fail({ name: 'projectPermissions', error: 'Too busy', times: 99 });
  await openSignedIn(pathOf(Tour));
  // Reading doesn't wait for the rights: the messages show, and only the composer stays away.
  await expect(row(page, 'lend us the van')).toBeVisible();
  await expect(field(page)).toHaveCount(0);

  service.control.heal();
  await outwait(page, async () => expect(await field(page).count()).toBe(1));
  await expect(button(page, 'Start a session')).toBeVisible();
});

test('a member who was removed while the line was down is told so', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(Tour));
  await expect(row(page, 'lend us the van')).toBeVisible();
  // The sockets go first, so the page can't be told of the removal as it happens and has to find
  // out on reconnecting.
  service.control.dropSockets();
  service.control.setChannelRole({ ...Tour, role: null });
  await outwait(page, async () => expect(await page.getByText(Closed).count()).toBe(1));
});

for (const place of ['a thread', 'a track’s comments'])
  test(`a member who is removed is taken out of ${place}`, async ({ page, service, openSignedIn }) => {
    const attachments = [{ type: 'TavroAudio', assetId: 'morning', source: 'Library' }];
    service.control.postMessage({ ...Tour, text: 'Our opener', attachments });
    await openSignedIn(pathOf(Tour));
    if (place === 'a thread') await choose(page, 'lend us the van', 'Reply in thread');
    else await openTrack(page, 'Morning');
    // One pattern fits either place, and makes sure that it is open before the member is removed.
    await expect(page.getByText(/0 replies|Timestamp your feedback/)).toBeVisible();

    service.control.setChannelRole({ ...Tour, role: null });
    await expect(page.getByText(Closed)).toBeVisible();
  });

test('a member who leaves isn’t told that the channel is gone', async ({ page, openSignedIn }) => {
  await openSignedIn(pathOf(Tour));
  await expect(field(page)).toBeVisible();
  // Holds the answer to leaving, to look at the time in between: the list is already gone, but the
  // notice for removed members must not appear.
  const { release } = await holdAnswers(page, 'leaveProject');
  await button(page, 'More actions').click();
  await button(page, 'Leave').click();
  await confirm(page, 'Leave');
  await expect(page.getByTestId('message-list')).toHaveCount(0);
  await expect(page.getByText(Closed)).toHaveCount(0);
  await release();
  await expect(page.getByText('You have left the channel')).toBeVisible();
});

test('a viewer reads threads and reactions, and is offered nothing that would be refused', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Written by Ben himself, so what is missing from its menu is due to his role and not to the
  // message being someone else's.
  const { id } = service.control.postMessage({ ...DemoBand, userId: Ben, text: 'From my drumming days' });
  service.control.postMessage({ ...DemoBand, parent_id: id, text: 'Come back' });
  service.control.react({ id, type: 'fire' });
  await openSignedIn(pathOf(DemoBand), Ben);

  await openMenu(page, 'drumming days');
  // The pattern would also catch 'Edit message' and 'Reply in thread', so the two expected entries
  // prove that those are not offered.
  await expect(menu(page).getByRole('button', { name: /message$|thread$/ })).toHaveText([
    'Copy message',
    'Delete message',
  ]);
  // The checkboxes would be the reactions to choose from; a viewer can still open the existing one
  // to see who gave it.
  await expect(menu(page).getByRole('checkbox')).toHaveCount(0);
  await page.keyboard.press('Escape');

  await button(page, '🔥 1').first().click();
  await expect(menu(page).getByText('Ann Sommer')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: /1 reply/ }).click();
  await expect(row(page, 'Come back')).toBeVisible();
  await expect(field(page)).toHaveCount(0);
  // The new role has to reach the thread that is already open, not just the channel.
  service.control.setChannelRole({ ...DemoBand, userId: Ben, role: 'member' });
  await expect(page.getByPlaceholder('Add reply')).toBeVisible();
});

test('a frozen chat says that it takes no messages, until it is opened again', async ({
  page,
  service,
  openSignedIn,
}) => {
  const withVera = { channelId: 'alex-vera' };
  await openSignedIn(pathOf(withVera));
  await expect(page.getByText('You can’t send messages in this conversation')).toBeVisible();
  await expect(field(page)).toHaveCount(0);
  await expect(button(page, 'Start a session')).toHaveCount(0);

  // Thawed while the page is open: the field must appear without opening the conversation again.
  service.control.changeChannel({ ...withVera, frozen: false });
  await expect(field(page)).toBeVisible();
});
