/*
 * Follows connection requests between two people, from the first message through acceptance,
 * refusal or failure to the chat that results. Some tests open a second device to see both sides,
 * while others let the other person act directly at the service. Held answers and injected faults
 * create the awkward orders, such as an answer that comes after its screen was closed. Request
 * counts and stored messages then show that nothing was sent twice or to the wrong place.
 */
import { localDeployment } from '../../../service/src/deployment';
import { outwait } from '../../support/outwait';
import { choose, shownText } from '../../support/steps';
import { Alex, Cleo, Dan, expect, test } from '../../support/test';
import { attachFile } from '../chat/writing';
import {
  chips,
  composer,
  holdAnswers,
  pickContact,
  NewMessage,
  openChannelId,
  pickStranger,
  press,
  pressTwice,
  textsIn,
  toLine,
} from './people';

const Waiting = 'Cleo Marsh has not responded to your connection request yet';

test('a request sent in one tab is accepted in another, and then the two talk', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  const cleo = await openSecondDevice('/', Cleo);
  await openSignedIn(NewMessage);
  await pickStranger(page, 'Cleo');
  await expect(chips(page)).toHaveCount(1);
  await expect(toLine(page)).toBeHidden();
  await composer(page).fill('Would you mix our EP?');
  // Picking Cleo and typing must not reach her yet; her unread count stays at zero until the
  // message is sent.
  expect(service.control.chatUser({ userId: Cleo }).unreadChannels).toBe(0);
  // Cleo's device has to be registered for notifications before the request goes out, or there
  // would be none for her to press.
  await expect.poll(() => service.control.pushDevices({ userId: Cleo })).toBe(1);
  await pressTwice(page, 'Send');
  await expect(shownText(page, Waiting)).toBeVisible();
  await expect(shownText(page, 'Would you mix our EP?')).toHaveCount(1);
  await expect(shownText(page, 'Accept')).toBeHidden();

  await press(cleo, /Alex Rivers wants to connect with you/);
  await expect(
    shownText(cleo, 'You have received a connection request. Once accepted, you can continue messaging.'),
  ).toBeVisible();
  // Opening the notification only shows the request. Accepting it takes the press that follows.
  expect(service.control.requests({ name: 'AcceptInvitation' })).toEqual([]);
  await pressTwice(cleo, 'Accept');
  await expect(shownText(cleo, 'Connection request accepted')).toBeVisible();
  await composer(cleo).fill('Gladly');
  await press(cleo, 'Send');

  await expect(shownText(page, 'Gladly')).toBeVisible();
  await expect(composer(page)).toBeVisible();
  // The service holds exactly these two messages in this order, so the request's words became the
  // first message of the chat and were not repeated.
  expect(textsIn(service, openChannelId(page))).toEqual(['Would you mix our EP?', 'Gladly']);
  for (const name of ['RequestConnection', 'AcceptInvitation'])
    expect(service.control.requests({ name })).toHaveLength(1);
});

test('a declined request is told to both, and can be turned round from the profile', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  const dan = await openSecondDevice('/messages/alex-dan', Dan);
  await openSignedIn('/messages/alex-dan');
  await expect(shownText(dan, 'Alex Rivers has not responded to your connection request yet')).toBeVisible();
  // The fault meets the first press only. The second one declines, and Dan's open page has to
  // learn of it without a reload.
  service.control.fail({ name: 'DeclineInvitation', error: 'Down' });
  await press(page, 'Decline');
  await expect(shownText(page, 'Sorry, an error occurred declining your connect request')).toBeVisible();
  await press(page, 'Decline');
  await expect(shownText(page, /^You have declined Dan Ito's connection request/)).toBeVisible();
  await expect(shownText(dan, 'Alex Rivers has declined your connection request')).toBeVisible();

  await page.getByRole('button', { name: 'Profile of Dan Ito' }).last().click();
  // After the refusal the roles are reversed: now Alex asks and Dan has to answer. Two presses
  // must neither send two requests nor show a failure for the second.
  await pressTwice(page, 'Connect');
  await expect(shownText(page, 'Dan Ito has not responded to your connection request yet')).toBeVisible();
  await expect(shownText(dan, 'Alex Rivers wants to connect with you on the TAVRO Network')).toBeVisible();
  await expect(shownText(page, 'Failed to request connection')).toBeHidden();
  expect(service.control.requests({ name: 'RequestConnection' })).toHaveLength(1);
  // No message was typed in the profile, so the request carries a standard text that ends with a
  // link.
  expect(textsIn(service, 'alex-dan').at(-1)).toMatch(/^Hey, I’m using TAVRO.*\/en\/mobile-app\/$/);
});

test('a request that fails gives its words back, whatever became of the captcha', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The captcha can end in silence, so the page's own timers have to be under control to wait that
  // long.
  await page.clock.install();
  await openSignedIn(NewMessage);
  await pickStranger(page, 'Cleo');
  await composer(page).fill('Would you mix our EP?');

  // Each round adds one captcha request, so the expected count goes 1, 2, 3. In every round the
  // words have to return to the composer, ready for the next press.
  for (const [index, ending] of (['closed', 'expired', 'silent'] as const).entries()) {
    service.control.setCaptcha({ ending });
    await press(page, 'Send');
    await expect.poll(() => service.control.requests({ name: 'captcha' })).toHaveLength(index + 1);
    // The short timeout lets a check that comes too early fail after 50 ms instead of using up the
    // default waiting time.
    await outwait(page, () => expect(composer(page)).toHaveValue('Would you mix our EP?', { timeout: 50 }));
    // Messages from earlier rounds may still be on screen, and `first` keeps the locator from
    // matching several.
    await expect(shownText(page, 'Failed to request connection').first()).toBeVisible();
  }
  // Without a captcha token no request for a connection may leave the page.
  expect(service.control.requests({ name: 'RequestConnection' })).toEqual([]);

  service.control.setCaptcha({ ending: 'token' });
  await press(page, 'Send');
  await expect(shownText(page, Waiting)).toBeVisible();
  await expect(shownText(page, 'Would you mix our EP?')).toHaveCount(1);
});

test('a track from the library goes to a stranger with the request, also at the second try', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await choose(page, 'Morning', 'Send to a chat');
  await pickStranger(page, 'Cleo');
  // Sharing fails once, so the first press ends with an error and the second has to send the same
  // track again.
  service.control.fail({ name: 'shareInChannel', error: 'Down' });
  await press(page, 'Send');
  await expect(shownText(page, 'Failed to request connection')).toBeVisible();
  await press(page, 'Send');

  await expect(shownText(page, Waiting)).toBeVisible();
  // Matching against a list also fixes its length: the introduction and the track, with nothing
  // left over from the failed attempt.
  expect(service.control.chatMessages({ channelId: openChannelId(page) })).toMatchObject([
    { text: 'Alex Rivers wants to share a track with you' },
    { attachments: [{ assetId: 'morning', state: 'Available' }] },
  ]);
});

test('whoever has asked meanwhile gets a message with its file, not a request', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(NewMessage);
  await pickStranger(page, 'Cleo');
  // The page has to show Cleo as a stranger before she asks, so that her request finds the
  // composer already open.
  await expect(composer(page)).toBeVisible();
  const request = `userId: "${Alex}", message: "Hi", gRecaptchaResponse: "${service.control.captchaToken()}"`;
  // The request is made in Cleo's name at the service, without her page, and carries a captcha
  // token obtained from the service.
  await service.control.actAs({ userId: Cleo, query: `mutation { requestConnection(${request}) }` });
  await press(page, 'Accept');
  await attachFile(page, 'service/src/features/chatAssets/samples/cover.jpg');
  await composer(page).fill('Our cover');
  await press(page, 'Send');
  await expect(shownText(page, 'Our cover')).toBeVisible();
  await expect(page.getByRole('button', { name: 'cover.jpg' })).toBeVisible();
  // Accepting and then writing is an ordinary message, so no captcha may be asked for.
  expect(service.control.requests({ name: 'captcha' })).toEqual([]);
});

test('a request sent from the profile closes the composer in which its member was picked', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn(NewMessage);
  await pickStranger(page, 'Cleo');
  await expect(composer(page)).toBeVisible();
  await page.getByRole('button', { name: 'Profile of Cleo Marsh' }).click();
  await press(page, 'Connect');
  await expect(shownText(page, Waiting)).toBeVisible();
  // Going back must not uncover the composer, where the same person would still be picked although
  // the request has gone out.
  await press(page, 'Back');
  await expect(composer(page)).toBeHidden();
});

test('the page that a phone loads as its captcha hands over a token, for our key only', async ({
  page,
  service,
}) => {
  const { recaptchaBaseUrl, recaptchaSiteKey } = localDeployment(service.url, service.webappUrl).environments
    .production;
  const outcomes: object[] = [];
  // The function and the script are registered before the first navigation, because the page may
  // report as soon as it loads. The script supplies the bridge that a native web view would offer
  // and passes each message on to the test.
  await page.exposeFunction('tell', (text: string) => outcomes.push(JSON.parse(text) as object));
  await page.addInitScript('window.ReactNativeWebView = { postMessage: (text) => tell(text) }');
  // Outcomes pile up across both visits, so one is expected after the first key and two after the
  // second. Their order then tells which key led to which result.
  for (const [index, siteKey] of [recaptchaSiteKey, 'foreign'].entries()) {
    await page.goto(`${recaptchaBaseUrl}/captcha?siteKey=${siteKey}`);
    await expect.poll(() => outcomes).toHaveLength(index + 1);
  }
  expect(outcomes).toEqual([{ token: expect.any(String) }, { error: 'unknown site key' }]);
});

test('a request that is answered after its profile was closed opens no chat', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Cleo joins the channel so that she appears among its members, although she and Alex are not
  // connected.
  service.control.setChannelRole({ channelId: 'demo-band', userId: Cleo, role: 'member' });
  await openSignedIn('/messages/demo-band');
  const answer = await holdAnswers(page, 'RequestConnection');
  await press(page, 'Demo Band');
  const members = page.getByRole('dialog', { name: 'Profiles' });
  await members.getByRole('button', { name: /^Cleo Marsh/ }).click();
  await press(page, 'Connect');
  // The request has now been carried out at the service while the page still waits, so closing the
  // profile leaves an answer without a screen.
  await answer.isHeld;
  await page.keyboard.press('Escape');
  await members.getByRole('button', { name: /^Ben Okafor/ }).click();
  await expect(shownText(page, 'Drummer, Percussionist')).toBeVisible();

  // The late answer arrives while Ben's profile is open. It must not open Cleo's chat, so the
  // press leads to Ben, and a single step back returns to the channel.
  await answer.release();
  await press(page, 'Message');
  await expect(page).toHaveURL(/alex-ben/);
  await press(page, 'Back');
  await expect(page).toHaveURL(/demo-band/);
});

test('a request that is answered late leaves alone the track that has been picked since', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  // Only the answer is held: the first track is shared at the service while the page believes the
  // request is still running.
  const answer = await holdAnswers(page, 'shareInChannel');
  await choose(page, 'Morning', 'Send to a chat');
  await pickStranger(page, 'Cleo');
  await press(page, 'Send');
  await answer.isHeld;
  await press(page, 'Back');
  await choose(page, 'Track 01', 'Send to a chat');
  await expect(toLine(page)).toBeVisible();

  // The second track has already been picked when the first answer comes in. Cleaning up after the
  // first must not clear it, so Ben receives "track-1".
  await answer.release();
  await pickContact(page, 'Ben');
  await press(page, 'Send');
  await expect
    .poll(() => service.control.chatMessages({ channelId: 'alex-ben' }).at(-1)?.attachments)
    .toMatchObject([{ assetId: 'track-1' }]);
});

test('a refusal is told although an older answer was still on its way', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The held answer describes the connection as it was before the refusal, so it is out of date by
  // the time it is delivered.
  const answer = await holdAnswers(page, 'NetworkConnectionState');
  await openSignedIn('/messages/alex-dan', Dan);
  await answer.isHeld;
  await shownText(page, /^Hi Alex!/).waitFor();
  await service.control.actAs({ userId: Alex, query: `mutation { declineInvitation(userId: "${Dan}") }` });
  // Once this message shows up, the page has received an event later than the refusal. Only then
  // is the old answer released, and it must not undo the news.
  service.control.postMessage({ channelId: 'alex-dan', userId: Alex, text: 'Not now' });
  await shownText(page, 'Not now').waitFor();
  await answer.release();
  await expect(shownText(page, 'Alex Rivers has declined your connection request')).toBeVisible();
});

test('a request can be accepted although asking whose turn it is has failed', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Twenty failures leave room for automatic repeats, so the question stays unanswered while the
  // request is accepted.
  service.control.fail({ name: 'NetworkConnectionState', error: 'Down', times: 20 });
  await openSignedIn('/messages/alex-dan');
  await press(page, 'Accept');
  await expect(composer(page)).toBeVisible();
});
