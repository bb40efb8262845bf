/*
 * Measures how long a switch between the two sounds takes, by comparing the frame of each press
 * with the frame where the recorded sound has changed. Playback must be running before the
 * recording starts, and the presses follow at even distances.
 */
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { markOf, Rate, serveMarkedSamples, switchesIn } from './markedSamples';
import { installProbe } from '../support/probe';
import { choice, openComparison, seekBar } from './steps';

test('from a press on "Original" or "Master" until that sound is heard', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  await serveMarkedSamples(page, service);
  await openSignedIn();
  await openComparison(page);
  await button(page, 'Play').click();
  await expect(seekBar(page)).not.toHaveAttribute('aria-valuenow', '0');
  await probe.startRecording();

  const presses = Array.from({ length: 11 }, (_, index) => (index % 2 ? 'Master' : 'Original'));
  for (const name of presses) {
    // A quarter of a second between presses gives each switch time to finish before the next.
    await probe.recordFrames(Rate / 4);
    await choice(page, name).click();
  }
  await probe.recordFrames(Rate / 4);
  const { right, pressFrames } = await probe.stopRecording();

  // The sound before the first press counts too: 12 keys give 11 switches, one for each press.
  const keys = ['Master', ...presses].map((name) => (name === 'Master' ? 'PS2_Medium' : name));
  const times = switchesIn(right, keys.map(markOf))
    .map(({ end }, index) => (1000 * (end - pressFrames[index]!)) / Rate)
    .sort((a, b) => a - b);
  // The middle of 11 sorted times is at index 5.
  const median = times[5]!;
  console.log(`switch: ${median.toFixed(1)} ms, at worst ${times.at(-1)!.toFixed(1)} ms`);
  expect(times.at(-1)).toBeLessThanOrEqual(20);
});
