/*
 * Sums sounds at their levels into the bytes of a WAV file. The header goes out first and needs
 * the full length, which is therefore taken from the longest sound before any mixing. The samples
 * follow in pieces of one second, so the whole mix is never held here at once.
 */
import type { AudioBuffer } from '#/platform/audioContext/types';

const Channels = 2;
const SampleBytes = 2;
const FrameBytes = Channels * SampleBytes;
const FullScale = 32_767;

export type MixedSound = {
  buffer: Pick<AudioBuffer, 'length' | 'numberOfChannels' | 'copyFromChannel'>;
  level: number;
};

function wavHeader(sampleRate: number, frames: number) {
  // The dots keep room for the numbers set below, one byte for each character, 44 in all.
  const header = Uint8Array.from('RIFF....WAVEfmt ....................data....', (mark) =>
    mark.charCodeAt(0),
  );
  const fields = new DataView(header.buffer);
  // Counts what follows the first 8 bytes: the other 36 of the header and the samples.
  fields.setUint32(4, 36 + frames * FrameBytes, true);
  fields.setUint32(16, 16, true);
  fields.setUint16(20, 1, true);
  fields.setUint16(22, Channels, true);
  fields.setUint32(24, sampleRate, true);
  fields.setUint32(28, sampleRate * FrameBytes, true);
  fields.setUint16(32, FrameBytes, true);
  fields.setUint16(34, SampleBytes * 8, true);
  fields.setUint32(40, frames * FrameBytes, true);
  return header;
}

function mixPiece(sounds: MixedSound[], from: number, frames: number) {
  const sum = new Float32Array(frames * Channels);
  for (const { buffer, level } of sounds) {
    // A sound that has already ended is skipped, which also keeps the length below above zero.
    if (level === 0 || buffer.length <= from) continue;
    const samples = new Float32Array(Math.min(frames, buffer.length - from));
    for (let channel = 0; channel < Channels; channel++) {
      // Mono gives its one channel to both sides: min(1, 0) is 0. Channels after the second are
      // not read.
      buffer.copyFromChannel(samples, Math.min(channel, buffer.numberOfChannels - 1), from);
      for (let at = 0; at < samples.length; at++) sum[at * Channels + channel]! += samples[at]! * level;
    }
  }
  // Clipping comes after the sum: 0.75 + 0.5 = 1.25 becomes 1, so 32767. Unclipped, it would wrap
  // round to a negative number.
  const clipped = Int16Array.from(sum, (sample) => Math.round(Math.min(Math.max(sample, -1), 1) * FullScale));
  return new Uint8Array(clipped.buffer);
}

/** A stereo WAV file of 16 bits, a second at a time. */
export function* mixdown(sounds: MixedSound[], sampleRate: number) {
  // The 0 is for an empty list, where the maximum would be minus infinity.
  const frames = Math.max(0, ...sounds.map(({ buffer }) => buffer.length));
  yield wavHeader(sampleRate, frames);
  for (let from = 0; from < frames; from += sampleRate)
    yield mixPiece(sounds, from, Math.min(sampleRate, frames - from));
}
