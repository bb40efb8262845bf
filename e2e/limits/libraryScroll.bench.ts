/*
 * Compares scrolling in the application's list with scrolling in a plain page of as many rows, and
 * prints the dropped frames of both without setting a limit. The library is read to its end first,
 * so that all rows are loaded before the flings, and a track is playing meanwhile.
 */
import type { Locator } from '@playwright/test';
import { list, scrollBy } from '../library/browse';
import { rowOf } from '../player/player';
import { compare } from '../support/bench';
import { expectToHear } from '../support/ear';
import { test } from '../support/test';
import { askForLargePages, readToTheEnd } from './longLibrary';

const Rows = 5000;
const Frames = 300;
const FrameMs = 1000 / 60;
/** A brisk fling: a row at every frame. */
const PixelsPerFrame = 62;

/** Gives the time that the frames took: `Frames` times `FrameMs` when none was dropped. */
async function fling(scroller: Locator, from: number) {
  // A tab in the background paints no frames.
  await scroller.page().bringToFront();
  return scroller.evaluate(
    async (element, { frames, pixels, share }) => {
      // Resolves with the timestamp of the frame, so differences between two calls measure painted
      // frames.
      const nextFrame = () => new Promise<number>(requestAnimationFrame);
      element.scrollTop = element.scrollHeight * share;
      // The jump to the starting point causes work of its own; thirty frames pass before the clock
      // starts.
      for (let frame = 0; frame < 30; frame++) await nextFrame();
      const start = await nextFrame();
      let end = start;
      for (let frame = 0; frame < frames; frame++) {
        element.scrollTop += pixels;
        end = await nextFrame();
      }
      return end - start;
    },
    { frames: Frames, pixels: PixelsPerFrame, share: from },
  );
}

test('scrolling through 5,000 rows while a track plays', async ({ page, context, service, openSignedIn }) => {
  service.control.addItems({ count: Rows });
  await askForLargePages(page);
  await openSignedIn();
  await readToTheEnd(page);
  // This asks for 1,000,000 px upwards, far more than 5,000 rows of 62 px take, so the list ends
  // up at its top.
  await scrollBy(page, -Rows * 200);
  await rowOf(page, 'Item 0001').click();
  await expectToHear(page, 1);

  const bare = await context.newPage();
  const rows = Array.from(
    { length: Rows },
    (_, index) => `<div style="height:62px">Item ${index}<br>WAV</div>`,
  );
  await bare.setContent(`<main style="height:700px;overflow:auto">${rows.join('')}</main>`);

  const rounds = 5;
  // Only the bare run advances `round`, so an application run followed by a bare one begins at the
  // same share: 0, then 0.2, up to 0.8.
  let round = 0;
  const times = await compare(
    `${Frames} frames of scrolling`,
    () => fling(list(page), round / rounds),
    () => fling(bare.locator('main'), round++ / rounds),
    rounds,
  );
  // With 300 frames, 5,100 ms make 306 frame lengths, so 6 were dropped.
  const dropped = (ms: number) => Math.round(ms / FrameMs - Frames);
  console.log(`Dropped frames: ${dropped(times.ours)} against ${dropped(times.bare)} bare`);
});
