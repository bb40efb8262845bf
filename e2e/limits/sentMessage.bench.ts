/*
 * Times a press on "Send" until the message row is laid out, in a channel of 10,000 messages and
 * in a bare page that only inserts a paragraph. Both go through the same timer, which is set up in
 * the page before the click. Only the application's median is held to the limit.
 */
import type { Locator, Page } from '@playwright/test';
import { field, row } from '../messages/chat/conversation';
import { Band } from '../messages/chat/writing';
import { compare } from '../support/bench';
import { button } from '../support/steps';
import { expect, test } from '../support/test';

const AllowedMs = 50;

/** From the finger's lifting until the frame that draws a row with this text has been laid out. */
async function timePress(page: Page, send: Locator, text: string) {
  await page.bringToFront();
  const timing = await page.evaluateHandle((wanted) => {
    let pressedAt = 0;
    addEventListener('pointerup', ({ timeStamp }) => (pressedAt = timeStamp), { capture: true, once: true });
    // Reading `clientHeight` makes the browser lay out the row, so its cost falls within the
    // measured time.
    const isShown = () =>
      [...document.querySelectorAll('[data-testid="message-row"]')].some(
        (each) => each.textContent?.includes(wanted) && each.clientHeight > 0,
      );
    const delay = new Promise<number>((resolve) => {
      const look = () => (isShown() ? resolve(performance.now() - pressedAt) : requestAnimationFrame(look));
      requestAnimationFrame(look);
    });
    // The promise is wrapped in an object because `evaluateHandle` would wait for a bare one, and
    // the click that settles it comes only afterwards.
    return { delay };
  }, text);
  await send.click();
  return timing.evaluate(({ delay }) => delay);
}

test('from a press on "Send" until the message shows, among 10,000', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  service.control.addMessages({ channelId: Band, count: 10_000 });
  // A delay of 300 ms is far above the 50 allowed, so a row that waited for this reply would miss
  // the limit.
  service.control.fail({ name: 'chatSend', delayMs: 300, times: 100 });
  await openSignedIn(`/messages/${Band}`);
  await expect(row(page, 'Message 10000')).toBeVisible();
  const bare = await context.newPage();
  await bare.setContent(
    `<button onclick="this.insertAdjacentHTML('afterend', '<p data-testid=message-row>Take ' + ++this.value + '.</p>')">Send</button>`,
  );

  // The full stop in the text matters: "Take 1." is not found in "Take 10.". The bare button keeps
  // its own count, which has to stay in step with this one.
  let round = 0;
  const medians = await compare(
    'Press to sent message',
    async () => {
      await field(page).fill(`Take ${++round}.`);
      return timePress(page, button(page, 'Send'), `Take ${round}.`);
    },
    () => timePress(bare, button(bare, 'Send'), `Take ${round}.`),
    15,
  );
  expect(medians.ours).toBeLessThanOrEqual(AllowedMs);
});
