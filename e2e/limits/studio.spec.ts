/*
 * Watches the studio editor's memory and redraws. A probe reports the audio memory and contexts
 * still held, while the heap and element counts come from the shared helper. The redraw test keeps
 * waveforms apart from the track rows around them, since they follow different rules.
 */
import { createRequire } from 'node:module';
import type * as SampleRates from '../../src/platform/audioContext/sampleRates';
import {
  closeEditor,
  drag,
  openProject,
  play,
  shownTime,
  timeline,
  track,
  transport,
} from '../studio/editor';
import { installProbe } from '../support/probe';
import { watchRedraws, type Redraw } from '../support/redraws';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';
import { measureMemory } from './longLibrary';

// The application's files count as CommonJS here.
const { MultitrackSampleRates } = createRequire(import.meta.url)(
  '../../src/platform/audioContext/sampleRates',
) as typeof SampleRates;

test('four stereo stems of 210 seconds fit into memory, and go with the editor', async ({
  page,
  service,
  openSignedIn,
}) => {
  test.slow();
  const probe = await installProbe(page);
  service.control.addStudioProject({ name: 'Long', seconds: 210 });
  await openSignedIn();
  await openProject(page, 'Long');
  await play(page);
  const { megabytes } = await probe.held();
  // The lower bound shows that the stems really were decoded; a probe that saw nothing would pass
  // the upper limit.
  expect(megabytes).toBeGreaterThan(200);
  expectWithinLimit('fourStemsMegabytes', megabytes);
  const { phone, browser } = MultitrackSampleRates;
  // Decoded audio grows in proportion to its sample rate, so the phone's figure is scaled from the
  // one measured here: at half the rate, 280 megabytes would become 140.
  expectWithinLimit('fourStemsOnPhoneMegabytes', (megabytes * phone) / browser);

  await page.goBack();
  // Release may finish after the navigation, so the probe is asked again until both figures are
  // zero.
  await expect.poll(probe.held).toEqual({ megabytes: 0, contexts: 0 });
});

test('ten openings leave nothing behind', async ({ page, service, openSignedIn }) => {
  test.slow();
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const probe = await installProbe(page);
  service.control.addStudioProject({ name: 'Sketch', seconds: 20 });
  await openSignedIn();
  async function visit(times: number) {
    for (let done = 0; done < times; done++) {
      await openProject(page, 'Sketch');
      await play(page);
      await closeEditor(page);
    }
    // Contexts close asynchronously. Measuring before the last has gone would count memory that is
    // about to be freed.
    await expect.poll(async () => (await probe.held()).contexts).toBe(0);
    return measureMemory(page);
  }
  // Three visits warm up the editor; the growth over the next seven is divided by seven.
  const warm = await visit(3);
  const later = await visit(7);
  expectWithinLimit('stemMegabytesLeftBehind', (await probe.held()).megabytes);
  expectWithinLimit('kilobytesKeptByVisit', (later.kilobytes - warm.kilobytes) / 7);
  expect(later.nodes - warm.nodes, 'elements kept').toBeLessThan(50);
});

const isOfWaveform = ({ testIds }: Redraw) => testIds.includes('track-waveform');

/** A row's waveform is apart from it: that takes a new tile into its window every 1,000 px. */
function rowsIn(redraws: Redraw[]) {
  // A redraw can carry several test ids. They are flattened, cut down to those ending in "-track"
  // and made distinct, so ten redraws of "Bass-track" count as one row.
  const places = redraws.filter((redraw) => !isOfWaveform(redraw)).flatMap(({ testIds }) => testIds);
  return [...new Set(places.filter((id) => id.endsWith('-track')))];
}

test('the timeline moves without redrawing a track, and a gain redraws only its own', async ({
  page,
  service,
  openSignedIn,
}) => {
  test.slow();
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  const redrawnBy = await watchRedraws(page);
  service.control.addStudioProject({ name: 'Sketch', seconds: 90 });
  await openSignedIn();
  await openProject(page, 'Sketch');
  await play(page);

  // Waits for the label of the given second, so the fling has moved the timeline that far before
  // the next step.
  const flingTo = async (second: string) => {
    await drag(timeline(page), -150, { flings: true });
    await expect(timeline(page).getByText(second, { exact: true })).toBeAttached();
  };
  // Covers playback, a slow drag and a fling while the waveforms still have the tiles they need,
  // so not even they may be redrawn.
  const withinFirstTiles = await redrawnBy(async () => {
    await expect.poll(() => shownTime(page), { timeout: 20_000 }).toBeGreaterThan(5);
    await drag(timeline(page), -100);
    await flingTo('40');
  });
  expect(withinFirstTiles.filter(isOfWaveform)).toEqual([]);
  // Further on, new tiles come into the window. Waveform redraws are therefore not checked here,
  // but track rows still are.
  const acrossTiles = await redrawnBy(async () => {
    await flingTo('75');
    await button(transport(page), 'Pause').click();
  });
  expectWithinLimit('trackRowsRedrawnByTimeline', rowsIn([...withinFirstTiles, ...acrossTiles]).length);
  // Playback is paused and the timeline is back at its start before the gain is recorded, so
  // neither adds redraws to that count.
  await button(transport(page), 'Reset position').click();
  await expect(timeline(page).getByText('1', { exact: true })).toBeAttached();

  const byGain = await redrawnBy(() => drag(track(page, 'Bass').gain, -40));
  // The dragged track must be among the rows; with a limit of 1, it is then the only one.
  expect(rowsIn(byGain)).toContain('Bass-track');
  expectWithinLimit('trackRowsRedrawnByGain', rowsIn(byGain).length);
  expect(byGain.filter(isOfWaveform)).toEqual([]);
});
