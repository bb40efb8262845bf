/*
 * Checks the bytes of a small mix that covers stereo, mono, silence, unequal lengths and clipping.
 */
import { mixdown } from './mixdown';

/**
 * Each array after the level is one channel.
 */
const soundOf = (level: number, ...channels: number[][]) => ({
  level,
  buffer: {
    length: channels[0]!.length,
    numberOfChannels: channels.length,
    copyFromChannel: (target: Float32Array, channel: number, from = 0) =>
      target.set(channels[channel]!.slice(from, from + target.length)),
  },
});

test('the export sums the tracks at their levels: mono on both sides, as long as the longest, clipped', () => {
  const sounds = [
    soundOf(0.5, [1, 0, -1, 0.5, 0.5], [0, 1, -1, 0, 0]),
    soundOf(1, [0.25, 1, -1]),
    soundOf(0, [1, 1]),
  ];
  // At a rate of 2 the five frames come in pieces of 2, 2 and 1, so the seams are tested too.
  const file = Buffer.concat([...mixdown(sounds, 2)]);

  // The "8" is byte 56, the size field: 36 + 5 frames × 4 bytes.
  expect(file.toString('latin1', 0, 16)).toBe('RIFF8\0\0\0WAVEfmt ');
  expect([file.readUInt16LE(22), file.readUInt32LE(24), file.readUInt32LE(40)]).toEqual([2, 2, 20]);
  const samples = Array.from({ length: 10 }, (_, index) => file.readInt16LE(44 + 2 * index) / 32_767);
  expect(samples).toEqual(
    [0.75, 0.25, 1, 1, -1, -1, 0.25, 0, 0.25, 0].map((level) => expect.closeTo(level, 4)),
  );
});
