/*
 * Compares the time from press to sound in the application with that of a bare page playing the
 * same file. A script added to the browser context runs in both pages and writes each start to
 * `window.lastStart`, which the test then reads. The median of the application may exceed the bare
 * one by at most 50 ms.
 */
import type { Locator, Page } from '@playwright/test';
import { rowOf, trackName } from '../player/player';
import { compare } from '../support/bench';
import { expect, test } from '../support/test';

const AllowedDelayMs = 50;

declare const lastStart: { pressedAt: number; delay?: number; url?: string };

/** Runs in the page: from the finger's lifting until an audio element says that it plays. */
function timeStarts() {
  // The listeners below change this one object and never replace it, so `lastStart` stays current.
  const start: typeof lastStart = { pressedAt: 0 };
  Object.assign(window, { lastStart: start });
  // Capturing on the window runs this before the page's own handlers. Clearing `delay` keeps the
  // previous press from answering for this one.
  addEventListener(
    'pointerup',
    ({ timeStamp }) => Object.assign(start, { pressedAt: timeStamp, delay: undefined }),
    true,
  );
  const { play } = HTMLMediaElement.prototype;
  // Wrapping the prototype reaches audio elements that are never attached to the document.
  HTMLMediaElement.prototype.play = function () {
    // The event's own time: by the time this listener runs, the page's listeners have redrawn it.
    const note = ({ timeStamp }: Event) =>
      Object.assign(start, { delay: timeStamp - start.pressedAt, url: this.src });
    this.addEventListener('playing', note, { once: true });
    return play.call(this);
  };
}

async function timePress(page: Page, target: Locator) {
  await page.bringToFront();
  await target.click();
  return (await (await page.waitForFunction(() => lastStart.delay)).jsonValue())!;
}

test('from a press on a track to its sound', async ({ page, context, service, openSignedIn }) => {
  await context.addInitScript(timeStarts);
  await openSignedIn();
  const bare = await context.newPage();
  await bare.route(`${service.url}/bare`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<audio></audio><button onclick="const a = document.querySelector(`audio`); a.src = value; a.play()">Play</button>',
    }),
  );
  await bare.goto('/bare');
  // The made-up page is needed for one load only; later requests from it go to the service.
  await bare.unrouteAll();

  let round = 0;
  // Rounds alternate between tracks 1 and 2, so a press does not land on the track that was
  // started just before.
  const medians = await compare(
    'Press to sound',
    () => timePress(page, rowOf(page, trackName(1 + (round++ % 2)))),
    async () => {
      // The bare page takes the address that the application last played, so both load the same
      // file.
      const url = await page.evaluate(() => lastStart.url!);
      await bare
        .getByRole('button')
        .evaluate((button: HTMLButtonElement, value) => (button.value = value), url);
      return timePress(bare, bare.getByRole('button'));
    },
    15,
  );
  expect(medians.ours - medians.bare).toBeLessThanOrEqual(AllowedDelayMs);
});
