/*
 * Follows invitations from the screen where they are written to the mail or link that connects the
 * invited person. The tests steer the service through its control, act in the page, and then take
 * the link from the recorded mail to open it as someone else. Refusals, double presses and private
 * data in reports are checked against what the service has received. Faults are set before the
 * action that should meet them.
 */
import type { Page } from '@playwright/test';
import { continueAs } from '../../identity/signIn';
import { outwait } from '../../support/outwait';
import { choose, expectTitle, shownText } from '../../support/steps';
import { Alex, Cleo, expect, Robin, test } from '../../support/test';
import { composer, field, NewMessage, pickStranger, press, pressTwice, toLine } from './people';

const Sent = 'Email request successfully sent';

/**
 * The row that offers the mail is pressed once the address stands in the "To:" line; what is typed
 * there becomes the recipient.
 */
async function openInvitation(page: Page, email: string) {
  await toLine(page).fill(email);
  await press(page, /Send invite by email/);
}

/**
 * Ann Sommer does not match "mar", so her disappearance shows that the list has been narrowed
 * before the next press. The typed text goes along as the search in the phone's contacts.
 */
async function openPhoneContacts(page: Page) {
  await toLine(page).fill('mar');
  await expect(shownText(page, 'Ann Sommer')).toBeHidden();
  await press(page, /^Invite from my contact list/);
}

test('a contact of the phone gets one mail, whose link connects the two', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  service.control.setContactsAccess({ access: 'refused' });
  await openSignedIn(NewMessage);
  await openPhoneContacts(page);
  await expect(shownText(page, 'Cannot access contacts')).toBeVisible();
  await expect(field(page, 'Search contact')).toBeHidden();
  // Access is granted while the error is on screen, so "Retry" has to ask again instead of
  // repeating the earlier refusal.
  service.control.setContactsAccess({ access: 'granted' });
  await press(page, 'Retry');
  // A list of patterns demands exactly that many matches in that order: the search for "mar"
  // leaves Amara, Cleo Marsh and Marco. Clearing it brings back all seven addresses.
  await expect(shownText(page, /@example.com$/)).toHaveText([/^amara/, /^cleo/, /^marco/]);
  await press(page, 'Clear search');
  await expect(shownText(page, /@example.com$/)).toHaveCount(7);
  await expect(shownText(page, 'Dentist')).toBeHidden();

  await press(page, /^Cleo Marsh/);
  await pressTwice(page, 'Send');
  await expect(shownText(page, Sent)).toBeVisible();
  await expect(field(page, 'Search contact')).toBeVisible();
  // The rest of the list has to be empty, which proves that two quick presses sent a single mail.
  const [mail, ...others] = service.control.mails({ to: 'cleo-marsh@example.com' });
  expect(others).toEqual([]);

  const cleo = await openSecondDevice(mail!.link!.url, Cleo);
  await expect(shownText(cleo, 'Connection request accepted')).toBeVisible();
  await expect(composer(cleo)).toBeVisible();
  // The link has done its work by now, so opening it again reports an error and ends at the list
  // of messages.
  await cleo.goto(mail!.link!.url);
  await expect(shownText(cleo, 'Sorry, an error occurred accepting your connect request')).toBeVisible();
  await expect(cleo).toHaveURL(/\/messages$/);
});

test('contacts refused for good lead to the settings, where they can be allowed', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  service.control.setContactsAccess({ access: 'refusedForGood' });
  await openSignedIn(NewMessage);
  await openPhoneContacts(page);
  // The settings open as a page of their own, so the wait for it has to start before the press.
  const opening = context.waitForEvent('page');
  await press(page, 'Go to settings');
  const settings = await opening;
  await press(settings, 'Allow');
  await expect(settings.getByRole('button', { pressed: true })).toHaveText('Allow');
  await page.goBack();
  await press(page, /^Invite from my contact list/);
  await expect(shownText(page, 'Marco Bellini')).toBeVisible();
});

// The first two addresses are refused without an injected fault. The other two need one, since the
// same address is accepted elsewhere.
for (const [email, fault, toast] of [
  ['alex-rivers@example.com', undefined, 'You can not invite yourself'],
  [
    'ann-sommer@example.com',
    undefined,
    'This user has already been invited to connect or is already part of your network',
  ],
  [
    'juno@example.com',
    'NetworkDailyInvitesLimit',
    'You have reached the daily limit of invitations. Try again later.',
  ],
  ['juno@example.com', 'InvalidCaptcha', 'Could not send email request. Try again.'],
] as const)
  test(`a refused invitation keeps its words: ${toast}`, async ({ page, service, openSignedIn }) => {
    if (fault) service.control.fail({ name: 'InviteByEmails', problem: fault });
    await openSignedIn(NewMessage);
    await openInvitation(page, email);
    await field(page, 'Invitation message').fill('Join us');
    await press(page, 'Send');
    await expect(shownText(page, toast)).toBeVisible();
    // The words stay in the field after the refusal, so the user can try again without retyping
    // them.
    await expect(field(page, 'Invitation message')).toHaveValue('Join us');
    expect(service.control.mails({})).toEqual([]);
    const { logs, crashReports } = service.control.received();
    expect(JSON.stringify([logs, crashReports])).not.toMatch(
      new RegExp(`Join us|${email.split('@')[0]}(@|%40)`),
    );
  });

test('a track is shared with an address, and the link in the mail plays it', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await choose(page, 'Morning', 'Send to a chat');
  await openInvitation(page, 'juno@example.com');
  await press(page, 'Send');
  await expect(shownText(page, Sent)).toBeVisible();
  // This page belongs to the same browser context, so it shares cookies and storage with the
  // sender's page.
  const juno = await page.context().newPage();
  await juno.goto(service.control.mails({ to: 'juno@example.com' })[0]!.link!.url);
  await expect(juno.getByRole('heading')).toHaveText('Morning');
  await expect(juno.getByRole('link', { name: 'Download' })).toBeVisible();
});

test('an invitation to a project leads its invitee into the channel, and nobody else', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  await openSignedIn('/messages/demo-band');
  await press(page, 'More actions');
  await press(page, /^Invite/);
  await expect(shownText(page, 'Aisha Karim')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Ann Sommer Singer/ })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Send', exact: true })).toBeDisabled();
  // Robin is no contact yet and has to be found through the network, so the invitation goes out by
  // mail.
  await pickStranger(page, 'Robin');
  await field(page, 'Send a message').fill('We need a lyricist');
  await pressTwice(page, 'Send');
  await expectTitle(page, 'Demo Band');
  const [mail, ...others] = service.control.mails({ to: 'robin-hale@example.com' });
  expect([mail!.paragraphs, others]).toEqual([['We need a lyricist'], []]);

  // Cleo tries the link first and is turned away. That must not use it up, because Robin joins
  // with the same link right afterwards.
  const cleo = await openSecondDevice(mail!.link!.url, Cleo);
  await expect(shownText(cleo, 'Sorry, an error occurred while redirecting')).toBeVisible();
  const robin = await openSecondDevice(mail!.link!.url, Robin);
  await expect(shownText(robin, 'You joined this channel')).toBeVisible();
  await expect(composer(robin)).toBeVisible();
  // The inviter's page has not been reloaded, so the news of the new member has to reach it by
  // itself.
  await expect(shownText(page, /^Robin Hale joined this channel as a collaborator/)).toBeVisible();
});

test('a link opened while signed out leads into its channel after the sign-in', async ({ page, service }) => {
  // The link is opened without a session, so its destination has to survive the whole sign-in.
  await page.goto(service.control.projectLink({ projectId: 'demo-band' }).url);
  await continueAs(page, 'Robin Hale');
  await expect(shownText(page, 'You joined this channel')).toBeVisible();
  await expect(page).toHaveURL(/\/messages\/demo-band$/);
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'Library' })).toBeVisible();
  // Passing through the sign-in must not redeem the invitation a second time.
  expect(service.control.requests({ name: 'acceptProjectLinkInvitation' })).toHaveLength(1);
});

test('an invitation’s token reaches no log, analytics event, header or crash report', async ({
  page,
  service,
  openSignedIn,
  pageErrors,
}) => {
  const { url, token } = service.control.projectLink({ projectId: 'demo-band' });
  // The clock is installed before the page loads, so that the timers set by its scripts are under
  // the test's control.
  await page.clock.install();
  // The two seconds keep the connecting message on screen long enough for the crash below to
  // happen while the token is in use. After them the request fails, which adds an error log.
  service.control.fail({ name: 'acceptProjectLinkInvitation', delayMs: 2000, error: 'Down' });
  await openSignedIn(url, Robin);
  await expect(shownText(page, 'Connecting you with your channel...')).toBeVisible();
  // Thrown from a timer, the error is uncaught in the page. Thrown directly, it would only reject
  // this `evaluate` call.
  await page.evaluate(
    () =>
      void setTimeout(() => {
        throw new Error('Crash on the way');
      }),
  );
  await expect(shownText(page, 'Sorry, an error occurred while redirecting')).toBeVisible();
  await outwait(page, () => {
    expect(service.control.logs({ message: 'Error redirecting project to channel' })).not.toEqual([]);
    expect(service.control.crashReports()).not.toEqual([]);
    expect(service.control.received().analytics).toBeDefined();
  });
  // The crash was intended. Setting the length empties the same array, so every holder of it sees
  // the change.
  pageErrors.length = 0;

  // Requests are split off because accepting the invitation has to send the token. Everything else
  // that was received must be free of it.
  const { requests, ...reports } = service.control.received();
  const headers = service.control.requests({}).map((request) => request.headers);
  // These two checks give the next one its meaning: the token was really sent, and the reports do
  // mention the parameter by name.
  expect(JSON.stringify(requests)).toContain(token);
  expect(JSON.stringify([reports, headers])).toContain('publicToken');
  expect(JSON.stringify([reports, headers])).not.toContain(token);

  // The failed attempt has not spent the invitation, so the same link works now, and the token
  // leaves the address bar.
  await page.goto(url);
  await expect(shownText(page, /^Robin Hale joined this channel as a viewer/)).toBeVisible();
  expect(page.url()).not.toContain(token);
});

test('inviting people stays true to its channel, through a notification and until the member is removed', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/messages/spring-tour');
  await press(page, 'More actions');
  await press(page, /^Invite/);
  await expect(shownText(page, 'Aisha Karim')).toBeVisible();
  const payload = { channelType: 'user', channelId: 'alex-ben' };
  // The notification belongs to another channel and arrives while the invitation screen is open.
  // Going back has to restore that screen for the first channel.
  service.control.sendPush({ userId: Alex, kind: 'MessageReceived', payload, body: 'Got a minute?' });
  await press(page, /Got a minute/);
  await expect(field(page, 'Message Ben Okafor')).toBeVisible();
  await press(page, 'Back');
  // Maya can be picked for an ordinary message, so not finding her here shows that the list still
  // follows the channel's own rule.
  await toLine(page).fill('Maya');
  await expect(shownText(page, 'No contacts found for "Maya"')).toBeVisible();

  // A null role takes the user out of the channel, and the open invitation screen has to close
  // without any press.
  service.control.setChannelRole({ channelId: 'spring-tour', userId: Alex, role: null });
  await expect(toLine(page)).toBeHidden();
});
