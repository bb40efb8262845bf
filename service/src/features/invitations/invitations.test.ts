/*
 * Plays invitations through the service's own mutations and checks the results by the mails sent
 * and the roles in the project's chat channel. Helpers build the mutations as text, each with a
 * new captcha token unless a test passes its own. The tests lean on the demo members: in
 * 'demo-band' Ann already is a member, Ben is a viewer and Cleo is a stranger, while Robin is the
 * one to be invited.
 */
import { Alex, Robin } from '../identity/accounts';
import { Ann, Ben, Cleo } from '../members';
import { memberOf, sceneForEachTest } from '../../testing/member';
import { DailyLimit } from './byEmail';

const scene = sceneForEachTest();
const as = (userId: string) => memberOf(scene.service, userId);
// The daily limit test replaces Date.now, which would otherwise stay changed for the tests after
// it.
afterEach(() => jest.restoreAllMocks());

const invite = (...emails: string[]) =>
  `mutation { inviteByEmails(emails: ${JSON.stringify(emails)}, message: "Join us", gRecaptchaResponse: "${scene.control.captchaToken()}") }`;
/**
 * The default captcha is evaluated at each call, so repeated invitations don't share a token. Ann
 * is named too, but being in the project already she shows up in no result.
 */
const inviteToBand = ({ role = 'Collaborator', captcha = scene.control.captchaToken() } = {}) =>
  `mutation { inviteProjectMembers(invite: { projectId: "demo-band", role: ${role}, members: [{ userId: "${Robin}" }, { userId: "${Ann}" }],
    googleRecaptchaResponse: "${captcha}" }) { invitationsSent invitationsReSent } }`;
const accept = (kind: 'Link' | 'Email', token: string, projectId = 'demo-band') =>
  `mutation { acceptProject${kind}Invitation(projectId: "${projectId}", token: "${token}") }`;
/**
 * Reads the private tokens out of the mailed links, newest mail first.
 */
const mailedTokens = () =>
  scene.control.mails({}).map(({ link }) => new URL(link!.url).searchParams.get('privateToken')!);
const roleOf = (userId: string) =>
  scene.control.chatChannel({ channelId: 'demo-band' }).members.find((member) => member.user_id === userId)
    ?.role;

test('an address is invited once, in whatever case, and one refusal sends no mail to the others', async () => {
  await scene.alex.ask(invite('juno@example.com'));
  // The acceptable address stands first, so a check made while sending would already have mailed
  // it.
  expect(await scene.alex.refusalOf(invite('amara@example.com', ' JUNO@example.com'))).toBe(
    'NetworkAlreadyConnected',
  );
  expect(await scene.alex.refusalOf(invite('amara@example.com', 'Alex-Rivers@example.com'))).toBe(
    'NetworkSelfInvite',
  );
  const mails = scene.control.mails({});
  // Only the very first invitation got through, and its link must open a real page.
  expect(mails).toHaveLength(1);
  expect((await fetch(mails[0]!.link!.url)).status).toBe(200);
});

test('the daily limit holds for one member and one day', async () => {
  // Exactly the limit in one call still passes; the next address is the one too many.
  await scene.alex.ask(
    invite(...Array.from({ length: DailyLimit }, (_, index) => `fan${index}@example.com`)),
  );
  expect(await scene.alex.refusalOf(invite('juno@example.com'))).toBe('NetworkDailyInvitesLimit');
  await as(Ann).ask(invite('juno@example.com'));
  // Moves the clock on by 25 hours, so that all of Alex's earlier mails fall outside the day that
  // is counted.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  await as(Alex).ask(invite('juno@example.com'));
});

test.each([
  ['a viewer', Ben, {}, 'RequiredPermissionMissing'],
  ['a stranger', Cleo, {}, 'ProjectNotFound'],
  ['anybody, as an owner', Ann, { role: 'Owner' }, 'RequiredPermissionMissing'],
  ['anybody, without a captcha', Alex, { captcha: 'made-up' }, 'InvalidCaptcha'],
])('%s can’t invite to a project', async (_, userId, options, refusal) => {
  expect(await as(userId).refusalOf(inviteToBand(options))).toBe(refusal);
  expect(scene.control.mails({})).toEqual([]);
});

test('a private token lets in its invitee, to its project, once', async () => {
  expect((await scene.alex.ask(inviteToBand())).inviteProjectMembers).toEqual({
    invitationsSent: [Robin],
    invitationsReSent: [],
  });
  // Inviting again issues a second token and leaves the first one valid, which the steps below
  // depend on.
  expect((await scene.alex.ask(inviteToBand())).inviteProjectMembers).toEqual({
    invitationsSent: [],
    invitationsReSent: [Robin],
  });
  const [second = '', first = ''] = mailedTokens();

  // Each attempt is wrong in one respect: the token, the person, the kind of link, or the project.
  // All get the same refusal, so the answer doesn't tell which it was.
  for (const [userId, operation] of [
    [Robin, accept('Email', 'wrong')],
    [Cleo, accept('Email', first)],
    [Cleo, accept('Link', first)],
    [Robin, accept('Email', first, 'spring-tour')],
  ] as const)
    expect(await as(userId).refusalOf(operation)).toBe('ShareableLinkNotFound');

  await as(Robin).ask(accept('Email', first));
  // A Collaborator of the project appears as 'member' in its chat channel.
  expect(roleOf(Robin)).toBe('member');
  // The mail and the notification lead to the same place, also for who has followed the other one.
  expect(await as(Robin).refusalOf(accept('Email', first))).toBeUndefined();
  // While Robin is in the project, a used token is let pass. Only after he is taken out does it
  // show that accepting once has used up both tokens.
  scene.control.setChannelRole({ channelId: 'demo-band', userId: Robin, role: null });
  for (const token of [first, second])
    expect(await as(Robin).refusalOf(accept('Email', token))).toBe('ShareableLinkNotFound');
});

test('a public link lets in many as viewers, and takes no role from a member', async () => {
  const { token } = scene.control.projectLink({ projectId: 'demo-band' });
  for (const userId of [Robin, Cleo, Ann]) await as(userId).ask(accept('Link', token));
  // The link gives the role of viewer, but Ann was a member before and stays one.
  expect([Robin, Cleo, Ann].map(roleOf)).toEqual(['viewer', 'viewer', 'member']);
});

test('somebody who is named twice gets one invitation', async () => {
  // Names Robin once by id and once by email address; both lead to the same invitee.
  await scene.alex.ask(inviteToBand().replace(`{ userId: "${Ann}" }`, `{ email: "${Robin}@example.com" }`));
  expect(mailedTokens()).toHaveLength(1);
});
