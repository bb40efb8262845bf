/*
 * Drives the mastering preview through GraphQL, from its creation to the rendered audio, and
 * measures the sound itself instead of relying on the reported figures. The tests share one scene
 * and a few helpers that start a preview, read its state, or fetch the original and its masters as
 * samples. Where a job has to render the preview, the test waits until the service is idle before
 * it listens. The last tests hold, fail and release the processing to walk through the states, and
 * upload recordings that cannot be mastered.
 */
import { sceneForEachTest, untilIdle } from '../../testing/member';
import { Chord, aWav, decibels, fetchSamples, meanLevel, strengthMeter } from '../../testing/sounds';
import { Discard, upload } from '../../testing/upload';

const scene = sceneForEachTest();

const Create = 'mutation ($id: ID!) { createPreview(assetId: $id) { pendingId creationState } }';
const Preview = `query ($id: ID!) { assetStandardMasteringPreview(assetId: $id) {
  originalSample { mp3Url } masterSamples { style intensity mp3Url volumeRatio versionWithRecipeSettingsExists } } }`;

const createPreview = async (id: string) => (await scene.alex.ask(Create, { id })).createPreview;
const stateOf = async (id: string) =>
  (await scene.alex.ask(`{ assetById(assetId: "${id}") { previewState } }`)).assetById.previewState;

/**
 * The masters are fetched side by side, yet Promise.all keeps the order of masterSamples, on which
 * the comparisons of neighbouring styles and loudnesses below depend. A preview without samples
 * makes this throw.
 */
async function listenTo(id: string) {
  const { originalSample, masterSamples } = (await scene.alex.ask(Preview, { id }))
    .assetStandardMasteringPreview;
  const masters = masterSamples!.map(async (sample) => ({
    ...sample,
    samples: await fetchSamples(sample.mp3Url),
  }));
  return { original: await fetchSamples(originalSample!.mp3Url), masters: await Promise.all(masters) };
}

test("the ready preview's nine masters are as long as the original, never clip, and match it in volume", async () => {
  // This item is completed from the start, so creation answers at once and there is no job to wait
  // for. Its samples are rendered by the first query.
  expect((await createPreview('morning')).creationState).toBe('PreviewCompleted');
  const { original, masters } = await listenTo('morning');
  expect(new Set(masters.map(({ style, intensity }) => `${style}_${intensity}`)).size).toBe(9);
  // For arrays toMatchObject compares the length too, so a second sample marked as existing would
  // fail here.
  expect(masters.filter((each) => each.versionWithRecipeSettingsExists)).toMatchObject([
    { style: 'PS2', intensity: 'High' },
  ]);
  for (const { samples, volumeRatio } of masters) {
    expect(samples.length).toBe(original.length);
    expect(samples.every((sample) => sample > -0.98 && sample < 0.98)).toBe(true);
    expect(volumeRatio).toBeLessThan(1);
    // The ratio is a linear factor for playback, so it is multiplied into the master's level
    // before the comparison with the original.
    expect(Math.abs(decibels((meanLevel(samples) * volumeRatio!) / meanLevel(original)))).toBeLessThan(0.2);
  }
});

// Between them and "Morning": every order of quiet and loud parts, and pitches from the lowest to the highest.
test.each(['track-1', 'track-12', 'track-28', 'rough-idea'])('volume match holds for %s', async (id) => {
  await createPreview(id);
  await untilIdle(scene.service);
  const { original, masters } = await listenTo(id);
  const level = meanLevel(original);
  const differences = masters.map(({ samples, volumeRatio }) =>
    decibels((meanLevel(samples) * volumeRatio!) / level),
  );
  // With a precision of 0, closeTo accepts a difference below 0.5, so all nine masters must lie
  // within half a decibel of the original.
  expect(differences).toEqual(Array(9).fill(expect.closeTo(0, 0)));
});

test('the styles and loudnesses of an uploaded mix can be heard apart', async () => {
  const id = await upload(scene.alex, aWav({ sampleRate: 88_200 }), { isMaster: true });
  await untilIdle(scene.service);
  const { original, masters } = await listenTo(id);
  // These 264,600 samples are six seconds at 44,100 Hz, though the upload has 88,200 samples a
  // second.
  expect(original.length).toBe(6 * 44_100);

  // Compares two tones of the chord within the first second. A change of volume alone moves both
  // equally and so leaves the result as it was.
  const brightnessOf = (samples: Float32Array) => {
    const strengthOf = strengthMeter(samples.subarray(0, 44_100));
    return decibels(strengthOf(Chord[2]!) / strengthOf(Chord[0]!));
  };
  // The values 1, 7, 14 give the steps 6, 7. A smallest step above a positive limit therefore
  // proves that the values rise each time.
  const steps = (values: number[]) => values.slice(1).map((value, index) => value - values[index]!);
  const warmToOpen = masters
    .filter(({ intensity }) => intensity === 'Low')
    .map(({ samples }) => brightnessOf(samples));
  // The original comes first, so the first step measures what mastering adds to the untouched
  // sound.
  const originalToHigh = [
    original,
    ...masters.filter(({ style }) => style === 'PS2').map(({ samples }) => samples),
  ];
  expect(Math.min(...steps(warmToOpen))).toBeGreaterThan(5);
  expect(Math.min(...steps(originalToHigh.map((samples) => decibels(meanLevel(samples)))))).toBeGreaterThan(
    2,
  );
});

test.each([
  ['a quiet mix', 0.02],
  ['a loud mix', 0.16],
])('for %s the loudness sets the level, and the style does not', async (_, gain) => {
  const id = await upload(scene.alex, aWav({ gain }), { isMaster: true });
  await untilIdle(scene.service);
  const { masters } = await listenTo(id);
  const [low, medium, high] = ['Low', 'Medium', 'High'].map((loudness) =>
    masters
      .filter(({ intensity }) => intensity === loudness)
      .map(({ samples }) => decibels(meanLevel(samples))),
  ) as [number[], number[], number[]];
  // Compares the quietest of one loudness with the loudest of the one below, so no style may blur
  // the border between them.
  expect(Math.min(...medium) - Math.max(...low)).toBeGreaterThan(0.5);
  expect(Math.min(...high) - Math.max(...medium)).toBeGreaterThan(0.5);
});

test('a preview is found again while it runs, and starts anew after a cancel and after a failure', async () => {
  const { control, alex } = scene;
  // Held processing keeps the job pending, so that the second request still finds it running.
  control.holdProcessing();
  const first = await createPreview('track-1');
  expect([first.creationState, await stateOf('track-1')]).toEqual(['PreviewInProgress', 'Processing']);
  // Equality includes the pendingId: the same job is handed out, not a second one.
  expect(await createPreview('track-1')).toEqual(first);
  await alex.ask(Discard, { ids: [first.pendingId] });
  expect(await stateOf('track-1')).toBe('Canceled');

  // The failure is arranged before the release, so that the next job already meets it.
  control.failProcessing({ step: 'Preview' });
  control.releaseProcessing();
  await createPreview('track-1');
  await untilIdle(scene.service);
  expect(await stateOf('track-1')).toBe('Failed');

  control.holdProcessing();
  await createPreview('track-1');
  expect(await stateOf('track-1')).toBe('Processing');
  control.deleteItem({ id: 'track-1' });
  // Deleting the item must also take its running job away, and a new request is then refused.
  expect([control.pendingItems(), await alex.refusalOf(Create, { id: 'track-1' })]).toEqual([
    [],
    'AssetDeleted',
  ]);
});

test.each([
  [{ seconds: 4 }, 'FileTooShort'],
  [{ sampleRate: 22_050 }, 'SampleRateTooLow'],
  [{ channels: 3 }, 'ChannelLayoutNotSupported'],
  [{ gain: 0 }, 'SongTooQuiet'],
])('a mix of %j is kept, but its preview fails with %s', async (recording, error) => {
  // Nobody asks for a preview here: the upload itself starts one. The state is read from the
  // asset, the reason from its pending item.
  const id = await upload(scene.alex, aWav(recording), { isMaster: true });
  await untilIdle(scene.service);
  expect([await stateOf(id), scene.control.pendingItems()[0]!.error]).toEqual(['Failed', error]);
});
