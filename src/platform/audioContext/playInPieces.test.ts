import { playInPieces } from './playInPieces';
import type { AudioContext, Playback } from './types';

const Rate = 44_100;
const Length = Math.round(7.3 * Rate);

type Source = { buffer: { samples: Float32Array } | null; onEnded: (() => void) | null };

/** Plays a sound whose samples count upwards on a context that, like the phone's, cuts start times down to frames. */
function play(fromFrame: number, atFrame: number) {
  const speaker = new Float32Array(atFrame + Length);
  const waiting: { source: Source; endTime: number }[] = [];
  const context = {
    sampleRate: Rate,
    currentTime: 0,
    createBuffer(_: number, length: number) {
      const samples = new Float32Array(length);
      return { samples, getChannelData: () => samples };
    },
    createBufferSource: () => ({
      connect() {},
      disconnect() {},
      stop() {},
      start(this: Source, time: number) {
        const { samples } = this.buffer!;
        speaker.set(samples, Math.floor(Math.max(time, context.currentTime) * Rate));
        waiting.push({ source: this, endTime: time + samples.length / Rate });
      },
    }),
  };
  const buffer = {
    length: Length,
    numberOfChannels: 1,
    copyFromChannel: (to: Float32Array, _: number, start: number) =>
      to.forEach((_sample, index) => (to[index] = start + index + 1)),
  };
  const onEnded = jest.fn();
  const stop = playInPieces(
    context as unknown as AudioContext,
    { buffer, fromFrame, atFrame, onEnded } as unknown as Playback,
  );

  function playToTheEnd() {
    for (let piece = waiting.shift(); piece; piece = waiting.shift()) {
      expect(waiting.length).toBeLessThan(3);
      context.currentTime = Math.max(context.currentTime, piece.endTime);
      piece.source.onEnded?.();
      expect(piece.source.buffer).toBeNull();
    }
    const heard = speaker.filter((sample) => sample > 0).length;
    const misplaced = speaker.filter(
      (sample, frame) => sample > 0 && sample - 1 - fromFrame !== frame - atFrame,
    ).length;
    return { heard, misplaced };
  }
  const heldPieces = () => waiting.filter(({ source }) => source.buffer || source.onEnded).length;
  return { context, stop, onEnded, playToTheEnd, heldPieces };
}

test.each([
  [0, 1764],
  [12_345, 7_000_003],
  [Length - 10, 99],
])('every frame from %d on sounds once and in its place, with few pieces in memory', (fromFrame, atFrame) => {
  const { playToTheEnd, onEnded } = play(fromFrame, atFrame);
  expect(playToTheEnd()).toEqual({ heard: Length - fromFrame, misplaced: 0 });
  expect(onEnded).toHaveBeenCalledTimes(1);
});

test('after a stall the sound has a gap, but goes on in its place', () => {
  const { context, playToTheEnd } = play(0, 100);
  context.currentTime = 4.5;
  expect(playToTheEnd()).toEqual({ heard: Length - 2 * Rate, misplaced: 0 });
});

test('a stop ends the feeding, frees the pieces that have not begun, and reports no end', () => {
  const { stop, playToTheEnd, onEnded, heldPieces } = play(0, 100);
  stop(0.5);
  expect(heldPieces()).toBe(1);
  expect(playToTheEnd().heard).toBe(3 * Rate);
  expect(onEnded).not.toHaveBeenCalled();
});
