/*
 * Drives one chat of 200 numbered messages and checks that its rows stay where the reader left
 * them. Two helpers measure the top of the same numbered row before and after something happens:
 * one demands no move, the other a move as long as the scroll. The tests start from the shared
 * setup at the newest message, then scroll back, let things arrive or fail, and measure again.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../../support/test';
import {
  choose,
  messageList,
  numbered,
  numberInView,
  pathOf,
  row,
  scrollUp,
  send,
  settle,
  WithAnn,
} from './conversation';

const topOf = async (page: Page, number: number) =>
  (await messageList(page).getByText(numbered(number)).boundingBox())!.y;

/**
 * The number of the measured row goes to the callback, so a change can be placed a known number of
 * rows above or below it. The callback has to wait until its change shows on the page, or both
 * measurements could be taken before anything happened. One pixel is left for rounding.
 */
async function expectNoMove(page: Page, what: string, change: (inView: number) => Promise<unknown>) {
  const inView = await numberInView(page);
  const before = await topOf(page, inView);
  await change(inView);
  await settle(page);
  expect(Math.abs((await topOf(page, inView)) - before), what).toBeLessThanOrEqual(1);
}

/**
 * Scrolling up moves the rows down: a row at 300 that is scrolled by 400 must end between 699 and
 * 701. The row must still be attached after the scroll, as its box is read again.
 */
async function expectToFollowFinger(page: Page, distance: number) {
  const inView = await numberInView(page);
  const before = await topOf(page, inView);
  await scrollUp(page, distance);
  expect(Math.abs((await topOf(page, inView)) - before - distance)).toBeLessThanOrEqual(1);
}

test.beforeEach(async ({ page, service, openSignedIn }) => {
  service.control.addMessages({ ...WithAnn, count: 200 });
  // Rows of one height would hide every wrong guess of the list.
  for (const [index, { id, text }] of service.control.chatMessages(WithAnn).entries())
    if (index % 40 < 12) service.control.changeMessage({ id, text: text + '\nand so on'.repeat(index % 9) });
  await openSignedIn(pathOf(WithAnn));
  await expect(row(page, numbered(200))).toBeInViewport();
});

test('the visible row follows the finger exactly, through every page to the first message', async ({
  page,
}) => {
  const firstMessage = row(page, 'second verse in my head');
  const roomLeft = () =>
    messageList(page).evaluate((list) => list.scrollHeight - list.clientHeight - list.scrollTop);

  while (!(await firstMessage.count())) {
    // A step needs more than 500 pixels of loaded rows ahead, unless the first message is already
    // there. Without this wait a step could run into the end of the loaded part while the next
    // page is still coming.
    await expect.poll(async () => (await roomLeft()) > 500 || (await firstMessage.count()) > 0).toBe(true);
    // Near the very top less than 500 may be left. Asking for more than that would move the row by
    // less than the distance it is compared with.
    await expectToFollowFinger(page, Math.min(500, await roomLeft()));
  }
});

for (const screensBack of [1, 8])
  test(`nothing that arrives moves the row being read, ${screensBack} screens back`, async ({
    page,
    service,
  }) => {
    const { control } = service;
    // Compares only the start, because the setup has added lines to some of the texts.
    const idOf = (number: number) =>
      control.chatMessages(WithAnn).find(({ text }) => text.startsWith(numbered(number)))!.id;
    // One screen back ends at number 185 or lower, eight screens back at 80 or lower.
    while ((await numberInView(page)) > 200 - 15 * screensBack) await scrollUp(page, 400);

    await expectNoMove(page, 'new messages', async () => {
      for (const text of ['One', 'Two\nlines', 'Three']) control.postMessage({ ...WithAnn, text });
      // The count on the button shows that all three messages have arrived before the row is
      // measured again.
      await expect(page.getByRole('button', { name: 'Scroll to bottom, 3 new' })).toBeVisible();
    });
    // Higher numbers are newer, so 9 lies below the row being read and -9 above it, where a taller
    // row could push it down.
    for (const away of [9, -9])
      await expectNoMove(page, `a reaction ${away} rows away`, async (inView) => {
        control.react({ id: idOf(inView + away), type: 'fire' });
        await expect(row(page, numbered(inView + away)).getByRole('checkbox')).toBeAttached();
      });
    await expectNoMove(page, 'a deletion below', async (inView) => {
      control.deleteMessage({ id: idOf(inView + 10) });
      await expect(row(page, numbered(inView + 10))).toHaveCount(0);
    });
    await expectNoMove(page, 'a thread that was open meanwhile', async (inView) => {
      await choose(page, numbered(inView), 'Reply in thread');
      await expect(page.getByText('0 replies')).toBeVisible();
      control.postMessage({ ...WithAnn, text: 'Meanwhile' });
      // Gives the message time to arrive while the thread is still open, which is the case under
      // test.
      await settle(page);
      await page.getByRole('button', { name: 'Back' }).click();
      // The three messages from before and this one make 4.
      await expect(page.getByRole('button', { name: 'Scroll to bottom, 4 new' })).toBeVisible();
    });

    // Scrolling must still be exact after the list has taken in all these changes.
    for (let step = 0; step < 4; step++) await expectToFollowFinger(page, 400);

    // Sending brings the reader back to the newest messages, so the one missed during the thread
    // shows as well.
    await send(page, 'Back with you');
    await expect(row(page, 'Meanwhile')).toBeInViewport();
    await expect(row(page, 'Back with you')).toBeInViewport();
    await expect(page.getByRole('button', { name: 'Scroll to bottom' })).toBeHidden();
  });

test('a picture that loads late moves nothing', async ({ page, service }) => {
  let release = () => {};
  // The promise runs its callback at once, so the real resolver has replaced the empty function
  // before anyone can call it.
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('https://pictures.test/**', async (route) => {
    await released;
    const body = '<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="500"/>';
    await route.fulfill({ contentType: 'image/svg+xml', body });
  });
  const attachments = [{ type: 'giphy', thumb_url: 'https://pictures.test/wide.gif' }];
  service.control.postMessage({ ...WithAnn, text: 'Look', attachments });
  await expect(row(page, 'Look').getByRole('progressbar')).toBeInViewport();

  await expectNoMove(page, 'the picture', async () => {
    release();
    // The picture is 1000 by 500, so a height of 120 means that it is laid out at the size of its
    // row, and the second measurement comes after that.
    await expect(row(page, 'Look').locator('button[aria-label="GIF"] img')).toHaveJSProperty('height', 120);
  });
});

test('older messages that fail to load can be asked for again', async ({ page }) => {
  const retry = page.getByRole('button', { name: 'Try again' });
  await page.route(/\/chat\/.*\/query/, (route) => route.fulfill({ status: 500, json: {} }));
  while (!(await retry.count())) await scrollUp(page, 600);
  // Goes on to the end of what is loaded, so that the number read next is near the oldest loaded
  // row.
  await scrollUp(page, 2000);
  const oldestBefore = await numberInView(page);

  // The failing answer has to go before the button is pressed, or the second request would fail
  // too.
  await page.unrouteAll();
  await retry.click();
  await expect(retry).toBeHidden();
  await expect(row(page, numbered(oldestBefore - 10))).toBeAttached();
});
