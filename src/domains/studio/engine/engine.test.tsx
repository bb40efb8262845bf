/*
 * Drives the engine's actions against a fake audio device and files in memory. Each test starts
 * with the tracks a, b and c loaded, then looks at what the device has audible, at the store or at
 * the events raised. The open group and the store are shared by the whole module, so the session
 * is cleared after each test.
 */
import { renderHook } from '@testing-library/react-native';
import { ClipGroup } from '#/core/audioEngine';
import { GeneralFailure, notificationStore } from '#/designsystem';
import { deleteDownloads } from '#/foundation/files';
import { resetUserStores } from '#/foundation/store';
import * as audio from '#/testing/fakeAudio';
import { disk } from '#/testing/memoryFiles';
import { audioEngineActions as engine } from './actions';
import { useAudioEngineAllEvents } from './events';
import { audioEngineStore } from './state';

const settle = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));
const heard = () =>
  audio
    .latestAudioContext()
    .audible.map(([file, level]) => `${(file as { storedAt: string }).storedAt.at(-1)} ${String(level)}`);

/**
 * The action returns nothing to wait for, so a turn of the timer lets its promises run.
 */
async function play() {
  engine.play();
  await settle();
}

beforeEach(async () => {
  // This comes first, because loading a track throws while no directory is set.
  engine.setDataDirectory('file:///song');
  await Promise.all(['a', 'b', 'c'].map((name) => engine.addTrack(name)));
});
afterEach(() => {
  engine.clearSession();
  jest.restoreAllMocks();
});

// In the first row track a gets 0.5 × 0.5 = 0.25. In the last, 7 is brought down to 1 and NaN
// counts as 0, which silences b.
test.each<[string, () => unknown, string[]]>([
  [
    'gains multiply',
    () => [engine.setTrackGain('a', 0.5), engine.setMasterGain(0.5)],
    ['a 0.25', 'b 0.5', 'c 0.5'],
  ],
  ['solos add up', () => [engine.setTrackSolo('a', true), engine.setTrackSolo('c', true)], ['a 1', 'c 1']],
  ['a mute beats its solo', () => [engine.setTrackSolo('a', true), engine.setTrackMute('a', true)], []],
  [
    'gains keep their range',
    () => [engine.setTrackGain('a', 7), engine.setTrackGain('b', NaN)],
    ['a 1', 'c 1'],
  ],
])('%s', async (_, change, levels) => {
  await play();
  change();
  expect(heard()).toEqual(levels);
});

test('a session brings back the mix and the position, and only the user raises events', async () => {
  const listener = jest.fn();
  renderHook(() => useAudioEngineAllEvents(listener));
  engine.setTrackMute('b', true);
  engine.setMasterGain(0.5);
  // The half millisecond shows that the position survives the way to seconds and back.
  engine.setPositionMs(1500.5);
  const before = audioEngineStore.getState();
  const session = engine.getSession();

  engine.clearSession();
  expect(audioEngineStore.getState()).toMatchObject({
    tracks: [],
    positionMs: 0,
    durationMs: 0,
    masterGain: 1,
  });
  await engine.loadSession(session);
  // setMasterGain left unmutedGain at 1, while loading takes it from the saved gain of 0.5.
  expect(audioEngineStore.getState()).toEqual({ ...before, unmutedGain: 0.5 });
  await play();
  expect(heard()).toEqual(['a 0.5', 'c 0.5']);
  // These come from the three calls before the clear. Restoring goes through changeMix, which
  // raises nothing.
  expect(listener.mock.calls.flat()).toEqual(['SetTrackMute', 'SetMasterGain', 'SetPositionMs']);
});

test('another mix of the same tracks leaves the music playing', async () => {
  const session = engine.getSession();
  await play();
  // Replacing a string touches its first match alone, so just track a is muted.
  await engine.loadSession(session.replace('"mute":false', '"mute":true'));
  expect(heard()).toEqual(['b 1', 'c 1']);
});

// Each row spoils one thing in a good session, at the first match, and so hits a different check
// of readSession.
test.each<[string, (session: string) => string]>([
  ['no JSON', (session) => session.slice(1)],
  ['null', () => 'null'],
  ['of a later version', (session) => session.replace('"version":1', '"version":2')],
  ['too loud', (session) => session.replace('"gain":1', '"gain":90')],
  ['leading out of the folder', (session) => session.replace('"id":"a"', '"id":"../a"')],
  ['naming a track twice', (session) => session.replace('"id":"a"', '"id":"b"')],
])('a session that is %s is refused at once', (_, spoil) => {
  // Nothing is awaited: the text is read before the promise is made, so the error is thrown by the
  // call itself and the three tracks stay.
  expect(() => engine.loadSession(spoil(engine.getSession()))).toThrow();
  expect(audioEngineStore.getState().tracks).toHaveLength(3);
});

test('a seek beyond the end stops there, and playing then begins anew', async () => {
  await play();
  // The fake sounds last 30 seconds, so 99 seconds are cut to 30 and playback ends.
  engine.setPositionMs(99_000);
  expect(audioEngineStore.getState()).toMatchObject({ positionMs: 30_000, isPlaying: false });
  await play();
  expect(audioEngineStore.getState()).toMatchObject({ positionMs: 0, isPlaying: true });
});

test('tracks that are still loading when the session is cleared never arrive', async () => {
  // Neither call is awaited before the clear. When d is ready its group is no longer the current
  // one, so it is dropped, and x opens a new group.
  const late = [engine.addTrack('d'), engine.loadSession(engine.getSession())];
  engine.clearSession();
  await Promise.all([...late, engine.addTrack('x')]);
  expect(audioEngineStore.getState().tracks.map(({ id }) => id)).toEqual(['x']);
});

test('the studio and a comparison silence each other', async () => {
  const comparison = new ClipGroup('Original', () => {});
  await comparison.add('Original', 1);
  await play();
  await comparison.play();
  // The pause comes from the other group, so the store learns of it through the callback that
  // openClips hands over.
  expect(audioEngineStore.getState().isPlaying).toBe(false);
  await play();
  expect(comparison.isPlaying).toBe(false);
});

test('a device that refuses twice is told of', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(ClipGroup.prototype, 'play').mockRejectedValue(new Error('dead'));
  await play();
  // An array matches only at equal length, so exactly one notification is expected.
  const shown = [...notificationStore.getState().notificationsMap.values()];
  expect(shown).toMatchObject([{ content: GeneralFailure }]);
});

test('the sound goes with its user', async () => {
  await play();
  resetUserStores();
  // Closing the device is asynchronous and is given time to finish.
  await settle(200);
  expect(audio.latestAudioContext()).toMatchObject({ state: 'closed', running: [] });
});

test('the export writes what is audible, and goes with its member', async () => {
  const copyFromChannel = (target: Float32Array) => target.fill(0.25);
  const decoded = { file: 'x', duration: 1, length: 1, numberOfChannels: 1, copyFromChannel };
  jest.spyOn(audio, 'decodeSound').mockResolvedValue(decoded);
  // The tracks loaded before the test were decoded without the spy, so they are dropped and loaded
  // again.
  engine.clearSession();
  await Promise.all(['a', 'b', 'c'].map((name) => engine.addTrack(name)));
  engine.setTrackMute('c', true);

  const file = Buffer.from(disk.entries.get(await engine.exportToWav())!, 'latin1');
  // 44 bytes of header and one frame of 4 bytes make 48. The two audible tracks add up to 0.5, and
  // 0.5 × 32767 rounds to 16384.
  expect([file.length, file.readInt16LE(44)]).toEqual([48, 16_384]);
  await deleteDownloads();
  expect([...disk.entries.keys()].filter((uri) => uri.endsWith('.wav'))).toEqual([]);
});
