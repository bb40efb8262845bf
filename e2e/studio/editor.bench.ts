import type { Page } from '@playwright/test';
import { Rate, switchesIn } from '../mastering/markedSamples';
import { compare } from '../support/bench';
import { Tablet } from '../support/devices';
import { installProbe } from '../support/probe';
import { expect, test } from '../support/test';
import { drag, openProject, play, timeline, track } from './editor';
import { addMarkedProject, Marks } from './markedStems';

const Frames = 240;
const FrameMs = 1000 / 60;

test.use({ ...Tablet, contextOptions: { reducedMotion: 'no-preference' } });

/** Gives the time that the frames took: `Frames` times `FrameMs` when none was dropped. */
async function timeFrames(page: Page, meanwhile?: () => Promise<unknown>) {
  await page.bringToFront();
  const timing = page.evaluate(async (frames) => {
    const nextFrame = () => new Promise<number>(requestAnimationFrame);
    const start = await nextFrame();
    for (let frame = 1; frame < frames; frame++) await nextFrame();
    return (await nextFrame()) - start;
  }, Frames);
  await meanwhile?.();
  return timing;
}

test('the timeline of a song of 210 seconds, while it plays', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  service.control.addStudioProject({ name: 'Long', seconds: 210 });
  await openSignedIn();
  await openProject(page, 'Long');
  await play(page);
  // In the middle of the column, following begins to scroll.
  await expect(timeline(page)).toHaveAttribute('aria-valuenow', '15', { timeout: 20_000 });

  const bare = await context.newPage();
  await bare.setContent(`<style>@keyframes move { to { translate: -500px } }</style>
    <div style="width:2000px;height:400px;animation:move 9s linear infinite;
      background:repeating-linear-gradient(90deg,teal 0 2px,black 0 4px)"></div>`);

  let direction = 1;
  const motions = {
    following: undefined,
    flinging: () => drag(timeline(page), 300 * (direction *= -1), { from: 0.5, flings: true }),
    'dragging a gain': () => drag(track(page, 'Bass').gain, -100),
  };
  for (const [name, move] of Object.entries(motions)) {
    const times = await compare(
      `${Frames} frames of ${name}`,
      () => timeFrames(page, move),
      () => timeFrames(bare),
      3,
    );
    const dropped = (ms: number) => Math.round(ms / FrameMs - Frames);
    console.log(`Dropped frames: ${dropped(times.ours)} against ${dropped(times.bare)} bare`);
    expect.soft(dropped(times.ours), `frames dropped by ${name}`).toBeLessThanOrEqual(dropped(times.bare));
  }
});

test('from a press on "Mute" until it is heard', async ({ page, service, openSignedIn }) => {
  const probe = await installProbe(page);
  await addMarkedProject(page, service);
  await openSignedIn();
  await openProject(page, 'Marked');
  await play(page);
  await probe.startRecording();

  const all = Object.values(Marks).reduce((sum, mark) => sum + mark);
  const levels = Array.from({ length: 12 }, (_, index) => (index % 2 ? all - Marks.other : all));
  for (let press = 1; press < levels.length; press++) {
    await probe.recordFrames(Rate / 4);
    await track(page, 'Other').mute.click();
  }
  await probe.recordFrames(Rate / 4);
  const { right, pressFrames } = await probe.stopRecording();

  const times = switchesIn(right, levels)
    .map(({ end }, index) => (1000 * (end - pressFrames[index]!)) / Rate)
    .sort((a, b) => a - b);
  console.log(`mute: ${times[5]!.toFixed(1)} ms, at worst ${times.at(-1)!.toFixed(1)} ms`);
  expect(times.at(-1)).toBeLessThanOrEqual(20);
});
