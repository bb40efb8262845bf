/*
 * Turns the uncompressed samples of a file into blocks of floats, one array for each channel. The
 * layout picks a single reader function at the start, and every block goes through it. One buffer
 * serves all reads, so the values are copied into new arrays before the next read overwrites it. A
 * caller that stops early still gets the file closed, since the generator then runs its `finally`.
 */
import { open } from 'node:fs/promises';
import type { PcmLayout } from './pcmHeaders';
import { DamagedSound, type Block } from './sound';

/**
 * Counted in frames, not bytes, so a full read ends on a frame boundary at any depth and channel
 * count.
 */
const FramesPerBlock = 16_384;

type SampleReader = (view: DataView, at: number) => number;

function sampleReader({ bitDepth, isFloat, isLittleEndian: little }: PcmLayout): SampleReader {
  // One value that is no number would spread through every filter and measurement after it.
  const tamed = (value: number) => (value > -16 && value < 16 ? value : 0);
  if (isFloat && bitDepth === 32) return (view, at) => tamed(view.getFloat32(at, little));
  if (isFloat && bitDepth === 64) return (view, at) => tamed(view.getFloat64(at, little));
  if (bitDepth === 16) return (view, at) => view.getInt16(at, little) / 0x8000;
  if (bitDepth === 32) return (view, at) => view.getInt32(at, little) / 0x80000000;
  if (bitDepth === 24) {
    const [high, low] = little ? [1, 0] : [0, 2];
    // The signed upper two bytes carry the sign and the low byte is added without one.
    // Little-endian bytes 00 00 80 give -32768 * 256 / 0x800000 = -1.
    return (view, at) => (view.getInt16(at + high, little) * 0x100 + view.getUint8(at + low)) / 0x800000;
  }
  // Eight bits have no sign in WAV, and have one in AIFF.
  if (bitDepth === 8) return (view, at) => (little ? view.getUint8(at) - 0x80 : view.getInt8(at)) / 0x80;
  throw new DamagedSound(`Samples of ${bitDepth} bits.`);
}

function channelOf(view: DataView, read: SampleReader, first: number, stride: number, frames: number) {
  const samples = new Float32Array(frames);
  for (let frame = 0; frame < frames; frame++) samples[frame] = read(view, first + frame * stride);
  return samples;
}

export async function* readPcmBlocks(path: string, layout: PcmLayout): AsyncIterable<Block> {
  const read = sampleReader(layout);
  const sampleBytes = layout.bitDepth / 8;
  const frameBytes = sampleBytes * layout.channels;
  const view = new DataView(new ArrayBuffer(FramesPerBlock * frameBytes));
  const file = await open(path);
  try {
    for (let position = layout.start; position < layout.end; position += view.byteLength) {
      const { bytesRead } = await file.read(
        view,
        0,
        Math.min(view.byteLength, layout.end - position),
        position,
      );
      // Rounding down drops a frame cut off by the end of the data: 10 bytes of 4-byte frames make
      // 2 frames.
      const frames = Math.floor(bytesRead / frameBytes);
      yield Array.from({ length: layout.channels }, (_, channel) =>
        channelOf(view, read, channel * sampleBytes, frameBytes, frames),
      );
    }
  } finally {
    await file.close();
  }
}
