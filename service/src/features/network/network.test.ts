/*
 * Runs the network feature through its API as several members and checks who may connect, open
 * chats and share tracks, and with which error the others are refused. The helpers at the top
 * write the operations, and a scene supplies the service, its controls and the signed-in members.
 * The tests lean on the seeded data, above all on Dan's open request to Alex and on the chats
 * alex-ann and alex-dan.
 */
import { CaptchaLifeMs } from '../captcha/tokens';
import { Alex, Robin } from '../identity/accounts';
import { Ann, Cleo, Dan } from '../members';
import { memberOf, sceneForEachTest } from '../../testing/member';

const scene = sceneForEachTest();
const as = (userId: string) => memberOf(scene.service, userId);
// One test replaces Date.now; without this the tests after it would run with that clock.
afterEach(() => jest.restoreAllMocks());

/**
 * The default is evaluated at each call, so every request brings a new token unless a test passes
 * its own.
 */
const request = (userId: string, token = scene.control.captchaToken()) =>
  `mutation { requestConnection(userId: "${userId}", message: "Hello", gRecaptchaResponse: "${token}") }`;
const accept = (userId: string) => `mutation { acceptInvitation(userId: "${userId}") }`;
/**
 * It claims a connection in every case, so that the tests can show that the service goes by its
 * own records.
 */
const open = (...userIds: string[]) =>
  `mutation { createUsersChatChannel(channelType: User, userIds: ${JSON.stringify(userIds)}, usersConnectedInNetwork: true) }`;
const share = (channelId: string, assetId = 'morning') =>
  `mutation { shareInChannel(channelId: "${channelId}", chatAssets: [{ assetId: "${assetId}", assetSource: Library }]) }`;
const stateOf = async (userId: string, otherId: string) =>
  (await as(userId).ask(`{ networkConnectionState(userId: "${otherId}") }`)).networkConnectionState;

test('only the one who was asked can accept, and only once', async () => {
  await scene.alex.ask(request(Cleo));
  expect([await stateOf(Alex, Cleo), await stateOf(Cleo, Alex)]).toEqual(['Requested', 'Pending']);
  const answers = [];
  // Alex only sent the request and Robin has no part in it, so both get false. Cleo's first answer
  // connects the pair; by her second nothing is pending any more.
  for (const [userId, requester] of [
    [Alex, Cleo],
    [Robin, Alex],
    [Cleo, Alex],
    [Cleo, Alex],
  ] as const)
    answers.push((await as(userId).ask(accept(requester))).acceptInvitation);
  expect(answers).toEqual([false, false, true, false]);
  expect([await stateOf(Alex, Cleo), await stateOf(Cleo, Alex)]).toEqual(['Connected', 'Connected']);
});

test('two requests that cross connect the two, in one chat', async () => {
  // Dan's request is already waiting, so Alex's own request accepts it and lands in the chat they
  // have.
  expect((await scene.alex.ask(request(Dan))).requestConnection).toBe('alex-dan');
  expect(await stateOf(Dan, Alex)).toBe('Connected');
  expect(scene.control.chatChannel({ channelId: 'alex-dan' }).usersConnectedInNetwork).toBe(true);
});

test('a captcha token must be ours, unused and fresh', async () => {
  // The second token stays unspent, so that only its age can be the reason for refusing it later.
  const [used, old] = [scene.control.captchaToken(), scene.control.captchaToken()];
  await scene.alex.ask(request(Cleo, used));
  for (const token of ['made-up', used])
    expect(await scene.alex.refusalOf(request(Robin, token))).toBe('InvalidCaptcha');
  // A new spy still calls the real function, so the argument reads the true time. The clock then
  // stands still 1 ms past the life of a token made at this moment, and the old one was made
  // earlier.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + CaptchaLifeMs + 1);
  expect(await scene.alex.refusalOf(request(Robin, old))).toBe('InvalidCaptcha');
  expect(await stateOf(Alex, Robin)).toBe('Unconnected');
});

test('a chat with a stranger is closed and unseen until there is a request, whatever the caller claims', async () => {
  const channelId = (await scene.alex.ask(open(Cleo))).createUsersChatChannel;
  expect(scene.control.chatChannel({ channelId, userId: Cleo })).toMatchObject({
    hidden: true,
    usersConnectedInNetwork: false,
  });
  // Alex owns this chat, but no request is pending in it, so the track cannot count as following
  // one.
  expect(await scene.alex.refusalOf(share(channelId))).toBe('Forbidden');

  expect((await as(Cleo).ask(request(Alex))).requestConnection).toBe(channelId);
  const { hidden, members } = scene.control.chatChannel({ channelId });
  // Alex opened the chat and owned it; Cleo's request takes the ownership over, since the owner is
  // the one who asked.
  expect([hidden, members.find(({ role }) => role === 'owner')?.user_id]).toEqual([false, Cleo]);
});

// Each row gives a title, the caller, the operation and the expected refusal. In alex-dan the
// caller is the one who was asked, not the one who asked, so the exception for tracks after a
// request does not help.
test.each([
  ['a group of strangers', Alex, open(Cleo, Robin), 'Forbidden'],
  ['a chat with oneself', Alex, open(Alex), 'Forbidden'],
  ['a chat with nobody known', Alex, open('nobody'), 'UserNotFound'],
  ['a track into the chat of others', Cleo, share('alex-ann'), 'Forbidden'],
  ['a track before one has accepted', Alex, share('alex-dan'), 'Forbidden'],
  ['somebody else’s track', Ann, share('alex-ann'), 'AssetNotFound'],
])('%s is refused', async (_, userId, operation, refusal) => {
  expect(await as(userId).refusalOf(operation)).toBe(refusal);
});

test('nobody’s search finds out that they were once picked in a "To:" line', async () => {
  const hiddenChats = (filter: object) =>
    scene.control.chatAs({
      userId: Cleo,
      path: '/channels',
      payload: { filter: { ...filter, hidden: true } },
    });
  const id = (await scene.alex.ask(open(Cleo))).createUsersChatChannel;
  expect(hiddenChats({ 'member.user.name': { $autocomplete: 'Alex' } })).toEqual({ channels: [] });
  // The same chat is found by its id, which shows that the empty result above comes from the
  // filter on the name and not from a missing chat.
  expect(hiddenChats({ id })).toMatchObject({ channels: [{ id }] });
});

test('tracks follow a request once: more words for a stranger need another captcha', async () => {
  const channelId = (await scene.alex.ask(request(Cleo))).requestConnection;
  await scene.alex.ask(share(channelId));
  // The first share left a message with attachments at the end of the chat, and tracks may only
  // follow a message without any.
  expect(await scene.alex.refusalOf(share(channelId))).toBe('Forbidden');
});
