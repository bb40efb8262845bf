/*
 * Checks that a conversation survives lost answers, broken connections, restarts and a change of
 * member. Each test changes something on the service behind the page's back, or breaks the line,
 * and then waits for the page to agree with what the service holds. Where the app waits between
 * attempts, the page's clock is installed before the app opens, and outwait repeats a check until
 * it holds. Expectations on the service often come before the next step, because that step depends
 * on a connection or registration being complete.
 */
import type { Page } from '@playwright/test';
import { continueAs } from '../../identity/signIn';
import { timeToFirstRow, watchFirstRow } from '../../support/firstRow';
import { outwait } from '../../support/outwait';
import { Alex, Ann, expect, test } from '../../support/test';

const channelId = 'alex-ann';
const rowWith = (page: Page, text: string) => page.getByTestId('message-row').filter({ hasText: text });

async function send(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

test('two members talk, and a lost answer doubles nothing', async ({
  page,
  service,
  openSignedIn,
  openSecondDevice,
}) => {
  await openSignedIn(`/messages/${channelId}`);
  const ann = await openSecondDevice(`/messages/${channelId}`, Ann);
  // Ann's page must show the conversation before anything is sent, so that what follows reaches
  // her as news.
  await expect(rowWith(ann, 'half step lower')).toBeVisible();

  // The message arrives, but its sender never hears so. If the page sends it again, the service
  // and both pages must still end up with one.
  service.control.fail({ name: 'chatSend', loseAnswer: true });
  await send(page, 'Of course we can');
  await expect(rowWith(ann, 'Of course we can')).toBeVisible();
  await send(ann, 'You’re the best');
  await expect(rowWith(page, 'You’re the best')).toBeVisible();
  for (const each of [page, ann]) await expect(rowWith(each, 'Of course we can')).toHaveCount(1);
  await expect.poll(() => service.control.chatChannel({ channelId }).unread_count).toBe(0);
});

for (const gap of ['a cut socket', 'a silent socket', 'a time offline'])
  test(`after ${gap} the channel shows what the service holds`, async ({
    page,
    context,
    service,
    openSignedIn,
  }) => {
    const { control } = service;
    // Installed before the app loads, because timers started earlier would not follow the
    // controlled clock.
    await page.clock.install();
    await openSignedIn(`/messages/${channelId}`);
    await expect(rowWith(page, 'half step lower')).toBeVisible();

    if (gap === 'a time offline') await context.setOffline(true);
    // Silenced before the changes in each of the three cases. Otherwise the live socket could
    // deliver them, and the test would pass without any catching up.
    control.silenceChatSockets();
    control.changeMessage({ id: 'alex-ann-6', text: 'Or a whole step?' });
    control.deleteMessage({ id: 'alex-ann-5' });
    control.postMessage({ channelId, text: 'Are you still there?' });
    if (gap === 'a cut socket') control.dropSockets();
    if (gap === 'a time offline') {
      // Waits until the app has noticed the gap; a return before that might go unseen.
      await expect(page.getByText('Looks like you’re offline')).toBeVisible();
      await context.setOffline(false);
    }

    await outwait(page, async () => expect(await rowWith(page, 'Are you still there?').count()).toBe(1));
    await expect(rowWith(page, 'Or a whole step?')).toBeVisible();
    // Comparing with the service's own count catches doubled rows as well as missing ones.
    await expect(page.getByTestId('message-row')).toHaveCount(control.chatMessages({ channelId }).length);
    await expect(rowWith(page, 'Thursday works')).toHaveCount(0);
  });

test('after a restart of the service the conversation goes on', async ({ page, service, openSignedIn }) => {
  await openSignedIn(`/messages/${channelId}`);
  await send(page, 'Before the restart');
  // The message has to be on the service before the restart, or its loss would prove nothing.
  await expect
    .poll(() => service.control.chatMessages({ channelId }).at(-1)?.text)
    .toBe('Before the restart');

  await service.restart();
  service.control.postMessage({ channelId, text: 'After the restart' });
  // No clock is installed here, so reconnecting takes real time and gets up to 20 seconds.
  await expect(rowWith(page, 'After the restart')).toBeVisible({ timeout: 20_000 });
  await expect(rowWith(page, 'Before the restart')).toHaveCount(1);
});

test('a message elsewhere sends a push that opens its channel, and one in sight sends none', async ({
  page,
  service,
  openSignedIn,
}) => {
  const { control } = service;
  await openSignedIn(`/messages/${channelId}`);
  // Whether a push is sent depends on the channel being read and on a registered device, so both
  // must be known to the service before the first message.
  await expect.poll(() => control.chatUser().reading).toEqual([`user:${channelId}`]);
  await expect.poll(() => control.pushDevices({ userId: Alex })).toBe(1);

  control.postMessage({ channelId, text: 'In sight' });
  control.postMessage({ channelId: 'alex-diego', userId: 'diego-salas', text: 'Muted' });
  // Posted last on purpose: once its push shows, the two earlier messages have had their chance to
  // send one.
  control.postMessage({ channelId: 'demo-band', text: 'Listen to the ending' });
  await expect(page.getByText('Ann Sommer in Demo Band')).toBeVisible();
  // The one match is the row in the open channel; a push would add a second.
  await expect(page.getByText('In sight')).toHaveCount(1);
  await expect(page.getByText('Muted')).toHaveCount(0);

  await page.getByText('Ann Sommer in Demo Band').click();
  await expect(rowWith(page, 'Listen to the ending')).toBeVisible();
  await expect.poll(() => control.chatUser().reading).toEqual(['project:demo-band']);
});

test('the next member finds nothing of the one before', async ({ page, service, openSignedIn }) => {
  const { control } = service;
  await openSignedIn(`/messages/${channelId}`);
  await expect(rowWith(page, 'half step lower')).toBeVisible();
  await page.getByRole('button', { name: /back/i }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  // The first member's connection has to end with the logout, before the next one signs in.
  await expect.poll(() => control.chatUser().connections).toBe(0);

  await continueAs(page, 'Cleo Marsh');
  await expect.poll(() => control.chatUser({ userId: 'cleo-marsh' }).connections).toBe(1);
  await expect.poll(() => control.pushDevices({ userId: 'cleo-marsh' })).toBe(1);
  const payload = { channelType: 'user', channelId };
  // Addressed to Cleo but naming the channel of Alex and Ann. Opening it must show neither that
  // channel nor rows left over from the session before.
  control.sendPush({ userId: 'cleo-marsh', kind: 'MessageReceived', payload, body: 'Not hers' });
  await page.getByText('Not hers').click();
  await expect(page.getByText('Channel not found')).toBeVisible();
  await expect(page.getByText('half step lower')).toHaveCount(0);
});

test('the chat’s code isn’t fetched before the first library row', async ({
  page,
  service,
  openSignedIn,
}) => {
  await watchFirstRow(page);
  const firstRowAt = await timeToFirstRow(page, openSignedIn);
  // A connection means that the code has been loaded, so its resource entry exists when it is
  // looked up.
  await expect.poll(() => service.control.chatUser().connections).toBe(1);
  // The start time is held against the first row or 2000 ms, whichever is earlier: a row at 900 ms
  // sets the limit at 900, one at 3500 ms at 2000. A missing entry gives undefined, which fails
  // the comparison.
  const fetchedAt = await page.evaluate(
    () =>
      performance.getEntriesByType('resource').find(({ name }) => name.includes('connectChatUser'))
        ?.startTime,
  );
  // On a busy machine the launch may outlast its patience.
  expect(fetchedAt).toBeGreaterThan(Math.min(firstRowAt, 2000));
});

test('a chat service that is down at the start is found once it is back', async ({
  page,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  // The first seven attempts are turned away, so the app has to keep trying well beyond one or
  // two.
  service.control.disturbChat({ rejectConnections: 7 });
  await openSignedIn(`/messages/${channelId}`);
  await outwait(page, async () => expect(await rowWith(page, 'half step lower').count()).toBe(1));
});
