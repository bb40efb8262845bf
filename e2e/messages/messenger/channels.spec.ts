/*
 * Walks through the life of a channel as its owner, as a viewer and as someone sharing a track
 * into it. The tests press buttons twice, refuse requests or hold back answers, then compare the
 * screen with the requests and messages that the service recorded. A failure is registered before
 * the press that should meet it, and the same press is then repeated to show that the user can go
 * on.
 */
import type { Page } from '@playwright/test';
import { goBack } from '../../library/browse';
import { holdAnswers } from '../network/people';
import { button, choose, closeToasts, pressTwice, sheet, shownText, toast } from '../../support/steps';
import { expect, test } from '../../support/test';
import { expectFirstRows } from './messenger';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Leaves out buttons without a letter or digit in their text, so the list can be compared with the
 * labels alone.
 */
const menuEntries = (page: Page) => sheet(page, 'Actions').getByRole('button').filter({ hasText: /\w/ });

test('a channel is created once, keeps its words through a failure, and opens under the invitation', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/channels');
  await button(page, 'New conversation').click();
  await button(page, 'Channel').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByPlaceholder('Channel name').fill('Winter EP');

  // The request itself succeeds but brings no project, which the page must also treat as a
  // failure.
  service.control.fail({ name: 'createProject', data: { createNewProject: null } });
  await button(page, 'Save').click();
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  // The name is not typed again, so the sheet must have kept it. Both presses together may send
  // one request: with the failed one before, exactly two are recorded, with equal contents.
  await pressTwice(button(page, 'Save'));
  await expect(heading(page, 'Invite people')).toBeVisible();
  const sent = { projectName: 'Winter EP', interactionSource: 'Messages' };
  expect(service.control.requests({ name: 'createProject' }).map(({ variables }) => variables)).toEqual([
    sent,
    sent,
  ]);

  await closeToasts(page);
  await goBack(page);
  // One step back from the invitation must lead into the new channel, so it was opened beneath.
  // The second step back leads to the list.
  await expect(
    page.getByText(/Channel Winter EP was created by Alex Rivers/).filter({ visible: true }),
  ).toBeVisible();
  await goBack(page);
  await expectFirstRows(page, ['Winter EP', 'Demo Band']);
});

test('a channel that is created after its sheet was closed takes nobody away', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/channels');
  await button(page, 'New conversation').click();
  await button(page, 'Channel').click();
  await page.getByPlaceholder('Channel name').fill('Winter EP');
  // Keeps the answer back until release is called, so the sheet is sure to be closed before the
  // channel exists.
  const { release } = await holdAnswers(page, 'createProject');
  await button(page, 'Save').click();
  await page.keyboard.press('Escape');
  await expect(sheet(page, 'New channel')).toBeHidden();

  await release();
  // The new channel does appear in the list, but the user stays there: the list can still be used
  // and the address is unchanged.
  await expectFirstRows(page, ['Winter EP', 'Demo Band']);
  await button(page, 'New conversation').click();
  await expect(page).toHaveURL(/channels$/);
});

test('the owner renames a channel, within the limits', async ({ page, openSignedIn }) => {
  await openSignedIn('/projects/demo-band');
  await expect(button(page, 'Start a session')).toBeVisible();
  await button(page, 'More actions').click();
  await button(page, 'Channel info').click();
  const info = sheet(page, 'Channel info');
  await expect(info).toContainText('Alex Rivers');
  // One case on each side of the allowed range: nothing at all, and 256 characters where 255 are
  // the most.
  for (const [name, error] of [
    ['', 'Name is required'],
    ['x'.repeat(256), '255 characters maximum'],
  ] as const) {
    await info.getByLabel('Channel name').fill(name);
    await expect(info).toContainText(error);
    await expect(button(info, 'Save')).toBeDisabled();
  }
  await info.getByLabel('Channel name').fill('First Light');
  await button(info, 'Save').click();
  await expect(info).toBeHidden();
  await expect(heading(page, 'First Light')).toBeVisible();
});

test("a viewer's menu only informs, mutes and leaves, and stays true when the service refuses", async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/projects/label-news');
  await expect(page.getByText(/Masters for the spring sampler/)).toBeVisible();
  // The message above is awaited first, so the button isn't merely missing because the channel
  // hasn't loaded.
  await expect(button(page, 'Start a session')).toBeHidden();
  await button(page, 'More actions').click();
  await expect(menuEntries(page)).toHaveText(['Channel info', 'Mute notifications', 'Leave']);

  await button(page, 'Mute notifications').click();
  service.control.fail({ name: 'chatUnmute', status: 403 });
  await button(page, 'Unmute notifications').click();
  await expect(toast(page, 'Sorry an error occurred')).toBeVisible();
  // After the refusal the entry must still read "Unmute", since the channel is still muted. The
  // second press then goes through.
  await button(page, 'Unmute notifications').click();
  await expect(button(page, 'Mute notifications')).toBeVisible();

  service.control.fail({ name: 'leaveProject', problem: 'Forbidden' });
  await button(page, 'Leave').click();
  // Two presses may send one request, which is counted at the end. The refusal closes the question
  // and leaves the user in the channel.
  await pressTwice(button(sheet(page, 'Confirm'), 'Leave'));
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  await expect(sheet(page, 'Confirm')).toBeHidden();
  await expect(heading(page, 'Label News')).toBeVisible();
  expect(service.control.requests({ name: 'leaveProject' })).toHaveLength(1);
});

test('a track of the library goes, once, to the channel in the "To:" line', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await choose(page, 'Track 01', 'Send to a channel');
  // Waits for a channel that may be written to. Checked on a list still loading, the absence of
  // "Label News" would prove nothing.
  await expect(button(page, 'Spring Tour')).toBeVisible();
  await expect(button(page, 'Label News')).toBeHidden();
  await expect(button(page, 'Send')).toBeDisabled();

  // Makes an answer with channels come 800 ms late, so choosing, removing and typing have to work
  // while the list is still on its way.
  service.control.fail({ name: 'chatChannels', delayMs: 800 });
  await button(page, 'Demo Band').click();
  await button(page, 'Remove Demo Band').click();
  await page.getByLabel('Type channel name').fill('Spr');
  // The matches must have replaced the full list before one of them is chosen.
  await expect(button(page, 'Demo Band')).toBeHidden();
  await button(page, 'Spring Tour').click();
  await expect(page.getByText(/My cousin can lend us the van/)).toBeVisible();
  await page.getByLabel('Optional comment').fill('Our opener');
  await pressTwice(button(page, 'Send'));

  await expect(heading(page, 'Spring Tour')).toBeVisible();
  await expect(shownText(page, 'Our opener')).toBeVisible();
  await expect(button(page, 'Remove Track 01')).toBeHidden();
  // Counts the messages with attachments in the service: one in spite of the double press, with
  // the comment and the track together.
  expect(
    service.control
      .chatMessages({ channelId: 'spring-tour' })
      .filter(({ attachments }) => attachments.length),
  ).toMatchObject([{ text: 'Our opener', attachments: [{ assetId: 'track-1' }] }]);
  // A single step back reaches the library, so the form for sending is no longer in between.
  await goBack(page);
  await expect(heading(page, 'Library')).toBeVisible();

  await choose(page, 'Track 01', 'Send to a channel');
  // Without its only track there is nothing left to send, so the whole form closes.
  await button(page, 'Remove Track 01').click();
  await expect(heading(page, 'Library')).toBeVisible();
});

test('a share that fails keeps its comment for another try', async ({ page, service, openSignedIn }) => {
  await openSignedIn();
  await choose(page, 'Track 01', 'Send to a channel');
  await button(page, 'Spring Tour').click();
  await page.getByLabel('Optional comment').fill('Our opener');
  service.control.fail({ name: 'shareInProject', error: 'The service is busy' });
  await button(page, 'Send').click();

  await button(page, 'Retry').click();
  // The comment has to survive both the failure and the step back to the form, so the second try
  // needs no typing.
  await expect(page.getByLabel('Optional comment')).toHaveValue('Our opener');
  await button(page, 'Send').click();
  await expect(heading(page, 'Spring Tour')).toBeVisible();
  await expect(shownText(page, 'Our opener')).toBeVisible();
});

test('on a turned phone the matches, then the words for a shared track and "Send" stay above the keyboard', async ({
  page,
  openSignedIn,
}) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await openSignedIn();
  await choose(page, 'Track 01', 'Send to a channel');
  await page.getByRole('textbox').first().fill('Spr');
  // A height of 190 instead of 390 stands for the keyboard covering the lower part of the screen.
  // The match must be reachable in what is left.
  await page.setViewportSize({ width: 844, height: 190 });
  await button(page, 'Spring Tour').click();
  await page.setViewportSize({ width: 844, height: 390 });
  const comment = page.getByRole('textbox', { name: 'Optional comment' });
  // Four lines let the field grow, which takes even more of the small height.
  await comment.fill('One\nTwo\nThree\nFour');
  await page.setViewportSize({ width: 844, height: 190 });
  // A ratio of 1 asks for the whole element, so a button that is half cut off fails.
  for (const part of [comment, button(page, 'Send')]) await expect(part).toBeInViewport({ ratio: 1 });
  await button(page, 'Send').click();
  await expect(comment).toBeHidden();
});
