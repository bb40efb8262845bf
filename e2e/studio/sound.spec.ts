import { Rate, switchesIn } from '../mastering/markedSamples';
import { installMediaKeys, playTrack } from '../player/player';
import { expectSilence, expectToHear } from '../support/ear';
import { installProbe } from '../support/probe';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { centreOf, touch } from '../support/touch';
import {
  drag,
  openProject,
  PixelsPerSecond,
  play,
  shownTime,
  tapRuler,
  timeline,
  track,
  transport,
  xOf,
} from './editor';
import { addMarkedProject, largestStepIn, Marks, secondsAt } from './markedStems';

const { vocals, drums, bass, other } = Marks;
const All = vocals + drums + bass + other;

test('the stems stay in step through seeks and mutes, and the playhead is where the sound is', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  await addMarkedProject(page, service);
  await openSignedIn();
  await openProject(page, 'Marked');
  await track(page, 'Drums').mute.click();
  await play(page);
  await tapRuler(page, 200);
  await tapRuler(page, 67);
  await track(page, 'Drums').mute.click();

  await probe.startRecording();
  await probe.recordFrames(Rate / 2);
  await button(transport(page), 'Pause').click();
  await expectSilence(page);
  const { left, right } = await probe.stopRecording();
  const isFull = (level: number) => Math.abs(level - All) < 1e-4;
  const heard = left.slice(right.findIndex(isFull), right.findLastIndex(isFull));

  expect(heard.length).toBeGreaterThan(Rate / 4);
  expect(largestStepIn(heard), 'noise of a stem that is out of step').toBeLessThan(1e-3);
  const pausedAt = await shownTime(page);
  expect(pausedAt).toBeGreaterThan(67 / PixelsPerSecond);
  expect(Math.abs(secondsAt(heard.at(-1)!) - pausedAt)).toBeLessThan(0.2);
  expect(Math.abs((await xOf(page, page.getByTestId('playhead'))) / PixelsPerSecond - pausedAt)).toBeLessThan(
    0.06,
  );
});

test('a fader follows a tap and a sideways drag, and leaves one up or down to the list', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await openProject(page, 'Night Drive');
  const { gain } = track(page, 'Vocals');
  const from = await centreOf(gain);
  await touch(page, from, { x: from.x, y: from.y - 20 }, { x: from.x + 5, y: from.y - 60 });
  await expect(gain).toHaveAttribute('aria-valuenow', '100');

  const { x, y } = await centreOf(gain);
  await touch(page, { x, y });
  await expect(gain).toHaveAttribute('aria-valuenow', '50');
  await touch(page, ...[0, 15, 50, 100, 200].map((moved) => ({ x: x + moved, y })));
  await expect(gain).toHaveAttribute('aria-valuenow', '100');
});

test('mute, solo and gain glide to their level within 20 ms, without a click', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  await addMarkedProject(page, service);
  await openSignedIn();
  await openProject(page, 'Marked');
  await play(page);
  await probe.startRecording();

  const changes = [
    [() => track(page, 'Other').mute.click(), All - other],
    [() => track(page, 'Bass').solo.click(), bass],
    [() => track(page, 'Drums').solo.click(), bass + drums],
    [() => track(page, 'Bass').gain.click({ position: { x: 2, y: 20 } }), drums],
    [() => button(transport(page), 'Mute').click(), 0],
    [() => button(transport(page), 'Unmute').click(), drums],
  ] as const;
  for (const [change] of changes) {
    await probe.recordFrames(Rate / 10);
    await change();
  }
  await probe.recordFrames(Rate / 4);
  const { right } = await probe.stopRecording();

  expect(right.at(-1)).toBeCloseTo(drums, 3);
  for (const { begin, end, largestStep } of switchesIn(right, [All, ...changes.map(([, level]) => level)])) {
    expect(end).toBeGreaterThan(begin);
    expect((end - begin) / Rate).toBeLessThanOrEqual(0.02);
    expect(largestStep).toBeLessThan(0.01);
  }
});

test('the view follows the music to its end, is dragged and flung away, and comes back with the reset', async ({
  page,
  service,
  openSignedIn,
}) => {
  const session = { version: 1, masterGain: 1, positionMs: 29_000, tracks: [] as object[] };
  session.tracks = Object.keys(Marks).map((stem) => ({
    id: `end-${stem}`,
    gain: 1,
    solo: false,
    mute: false,
  }));
  service.control.addStudioProject({
    id: 'end',
    name: 'Ending',
    seconds: 30,
    session: JSON.stringify(session),
  });
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openSignedIn();
  await openProject(page, 'Ending');
  const { width } = (await timeline(page).boundingBox())!;
  const playheadX = async () => Math.round(await xOf(page, page.getByTestId('playhead')));
  const column = page.getByTestId('timeline-column');

  await test.step('opened near its end, the project fills the column', async () => {
    await expect.poll(playheadX).toBe(width - PixelsPerSecond);
    await button(transport(page), 'Play').click();
    await expect.poll(() => shownTime(page)).toBe(30);
    await expect(button(transport(page), 'Play')).toBeVisible();
    await expect.poll(playheadX).toBe(width);
    const bars = (await page.getByTestId('track-waveform').first().locator('svg').last().boundingBox())!;
    expect(Math.round(bars.x + bars.width - (await timeline(page).boundingBox())!.x)).toBe(width);
  });

  await test.step('played again it begins anew, and the playhead stops in the middle', async () => {
    await play(page);
    await expect.poll(playheadX).toBe(width / 2);
    await button(transport(page), 'Pause').click();
  });

  await test.step('a drag moves the view and seeks nothing; a fling carries on', async () => {
    const time = await shownTime(page);
    await drag(timeline(page), -64);
    await expect.poll(playheadX).toBeLessThan(width / 2 - 40);
    expect(await shownTime(page)).toBe(time);
    const before = await playheadX();
    await drag(column, -150, { flings: true });
    await expect.poll(playheadX).toBeLessThan(before - 600);
  });

  await test.step('a tap stops a fling and seeks to where the finger is', async () => {
    await drag(column, 150, { flings: true });
    await tapRuler(page, 100);
    await page.waitForTimeout(300);
    expect(await playheadX()).toBe(100);
  });

  await button(transport(page), 'Reset position').click();
  await expect.poll(playheadX).toBe(0);
  expect(await xOf(page, timeline(page).getByText('1', { exact: true }))).toBe(37);
});

test('the studio and the main player never sound together', async ({ page, service, openSignedIn }) => {
  const pressMediaKey = await installMediaKeys(page);
  service.control.addStudioProject({ name: 'Sketch', seconds: 30 });
  await openSignedIn();
  await playTrack(page, 1);
  await openProject(page, 'Sketch');
  await button(transport(page), 'Mute').click();
  await play(page);
  await expectSilence(page);

  await button(transport(page), 'Unmute').click();
  await pressMediaKey('play');
  await expect(button(transport(page), 'Play')).toBeVisible();
  await expectToHear(page, 1);
});
