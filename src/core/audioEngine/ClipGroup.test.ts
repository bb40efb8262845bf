import * as audio from '#/testing/fakeAudio';
import { seededRandom } from '#/testing/random';
import { ClipGroup } from './ClipGroup';

const { focusHolders, latestAudioContext } = audio;

jest.mock('#/platform/audioContext', () => require('#/testing/fakeAudio'));

const Files = { original: 1, warm: 2, open: 3 };
type Key = keyof typeof Files;
const Keys = Object.keys(Files) as Key[];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function loadGroup() {
  focusHolders.clear();
  const clips = new ClipGroup<Key>('original', () => undefined);
  await Promise.all(Keys.map((key) => clips.add(key, Files[key])));
  clips.listenTo('warm');
  return { clips, context: latestAudioContext() };
}

const startsOf = ({ running }: ReturnType<typeof latestAudioContext>) =>
  new Set(running.map(({ playback }) => `${playback.fromFrame} at ${playback.atFrame}`));

test.each([1, 2, 3, 4, 5])(
  'what it says is what sounds, after any sequence of presses (seed %d)',
  async (seed) => {
    const { next: random, pick } = seededRandom(seed);
    const { clips, context } = await loadGroup();
    let wanted = { isPlaying: false, key: 'warm' as Key, level: 1 };
    const actions = [
      () => ((wanted.isPlaying = true), void clips.play()),
      () => ((wanted.isPlaying = false), clips.pause()),
      () => clips.seek(random() * 30 - 1),
      () => (context.currentTime += random() / 10),
      () => {
        wanted = { ...wanted, key: pick(Keys), level: 0.2 + random() / 2 };
        clips.listenTo(wanted.key, wanted.level);
      },
    ];

    for (let round = 0; round < 100; round++) {
      // Several presses come before the device has answered the first.
      for (let press = 0; press < 3; press++) pick(actions)();
      await jest.advanceTimersByTimeAsync(random() * 300);

      expect(clips.isPlaying).toBe(wanted.isPlaying);
      expect(context.audible).toEqual(wanted.isPlaying ? [[Files[wanted.key], wanted.level]] : []);
      expect(context.running).toHaveLength(wanted.isPlaying ? Keys.length : 0);
      expect(focusHolders.size).toBe(wanted.isPlaying ? 1 : 0);
      expect(startsOf(context).size).toBeLessThanOrEqual(1);
      if (wanted.isPlaying) expect(context.state).toBe('running');
    }
  },
);

test('goes on where it paused, with the device at rest meanwhile, and from the start after the end', async () => {
  const { clips, context } = await loadGroup();
  await clips.play();
  context.currentTime = 12.04;
  clips.pause();
  await jest.runAllTimersAsync();
  expect(context.state).toBe('suspended');

  await clips.play();
  expect(context.running[0]!.playback.fromFrame).toBe(12 * 44_100);
  context.running[0]!.playback.onEnded!();
  expect([clips.isPlaying, clips.position]).toEqual([false, 0]);
});

test('starts all clips anew when their time passed while they were being scheduled', async () => {
  const { clips, context } = await loadGroup();
  const { createGain } = context;
  jest
    .spyOn(context, 'createGain')
    .mockImplementationOnce(createGain)
    .mockImplementationOnce(() => {
      context.currentTime += 1.5;
      return createGain();
    });
  await clips.play();

  expect(context.running).toHaveLength(Keys.length);
  for (const { playback } of context.running) expect(playback.atFrame).toBeGreaterThan(1.5 * 44_100);
});

test('an output that has died is replaced, once for each press, and the music goes on in its place', async () => {
  const { clips, context } = await loadGroup();
  const refuse = () => Promise.reject(new Error('dead'));
  const { createAudioContext } = audio;
  jest
    .spyOn(audio, 'createAudioContext')
    .mockImplementationOnce(() => Object.assign(createAudioContext(), { resume: refuse }));
  context.resume = refuse;
  clips.seek(12);
  await expect(clips.play()).rejects.toThrow('dead');
  expect([clips.isPlaying, context.state]).toEqual([false, 'closed']);

  await clips.play();
  const { audible, running } = latestAudioContext();
  expect([audible, running[0]!.playback.fromFrame]).toEqual([[[Files.warm, 1]], 12 * 44_100]);
});

test('a call or another player pauses it where it is', async () => {
  const { clips, context } = await loadGroup();
  await clips.play();
  context.currentTime = 5.04;
  focusHolders.forEach((interrupt) => interrupt());
  expect([clips.isPlaying, context.audible, clips.position]).toEqual([false, [], expect.closeTo(5)]);
});

test('while a file is decoded the next one is read, and no further', async () => {
  const read = jest.spyOn(audio, 'readSound');
  const decode = jest.spyOn(audio, 'decodeSound').mockReturnValueOnce(new Promise(() => undefined));
  const clips = new ClipGroup<Key>('original', () => undefined);
  for (const key of Keys) void clips.add(key, Files[key]);
  await jest.runAllTimersAsync();
  expect([read.mock.calls.length, decode.mock.calls.length]).toEqual([2, 1]);
});

test('closing overtakes a play and a decoding that are under way', async () => {
  const { clips, context } = await loadGroup();
  await Promise.all([clips.add('original', 4), clips.play(), clips.close()]);
  await clips.play();

  expect([context.state, context.voices, clips.duration]).toEqual(['closed', [], 0]);
});
