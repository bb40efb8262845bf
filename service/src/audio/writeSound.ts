/*
 * Writes a sound to disk as WAV or MP3, taking it block by block. A WAV file gets its header
 * first, then the interleaved samples, then the same header again once the length is known. For
 * MP3, a generator yields encoded chunks and `writeFile` pulls them one after another.
 */
import { open, writeFile } from 'node:fs/promises';
import { createMp3Encoder } from 'wasm-media-encoders';
import { framesOf, type Block, type Sound, type SoundFormat } from './sound';

const { round } = Math;

export function wavHeader({ sampleRate, channels }: SoundFormat, bitDepth: number, dataBytes: number) {
  const frameBytes = (channels * bitDepth) / 8;
  const header = Buffer.alloc(44);
  header.write('RIFF....WAVEfmt ');
  // Counts all that follows this field: the 44 header bytes less the first 8, plus the samples.
  header.writeUInt32LE(36 + dataBytes, 4);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(channels, 22);
  header.writeUInt32LE(sampleRate, 24);
  header.writeUInt32LE(sampleRate * frameBytes, 28);
  header.writeUInt16LE(frameBytes, 32);
  header.writeUInt16LE(bitDepth, 34);
  header.write('data', 36);
  header.writeUInt32LE(dataBytes, 40);
  return header;
}

function interleave(block: Block, sampleBytes: number) {
  const bytes = new Uint8Array(framesOf(block) * block.length * sampleBytes);
  // 32767 for 16 bits. Scaling by 32768 would make a sample of 1 wrap around to the lowest value.
  const top = 2 ** (sampleBytes * 8 - 1) - 1;
  const stride = block.length * sampleBytes;
  block.forEach((samples, channel) => {
    for (let frame = 0, at = channel * sampleBytes; frame < samples.length; frame++, at += stride) {
      const sample = samples[frame]!;
      const value = round((sample > 1 ? 1 : sample < -1 ? -1 : sample) * top);
      // The array keeps the low eight bits of what is stored, which gives little-endian two's
      // complement: -2 becomes FE FF.
      for (let byte = 0; byte < sampleBytes; byte++) bytes[at + byte] = value >> (8 * byte);
    }
  });
  return bytes;
}

export async function writeWav(path: string, sound: Sound, bitDepth: 16 | 24 = 16) {
  const file = await open(path, 'w');
  try {
    let dataBytes = 0;
    await file.write(wavHeader(sound, bitDepth, 0));
    for await (const block of sound.blocks()) {
      const bytes = interleave(block, bitDepth / 8);
      await file.writeFile(bytes);
      dataBytes += bytes.length;
    }
    // Position 0 puts this over the first header, which has the same 44 bytes, so no sample is
    // touched.
    await file.write(wavHeader(sound, bitDepth, dataBytes), 0, 44, 0);
  } finally {
    await file.close();
  }
}

export async function* encodeMp3(sound: Sound, bitrate: 96 | 320 = 320) {
  const encoder = await createMp3Encoder();
  const { sampleRate } = sound;
  // 96000 goes to 48000; 88200 and 32000 go to 44100.
  const outputSampleRate = sampleRate % 48_000 === 0 ? 48_000 : 44_100;
  encoder.configure({ sampleRate, outputSampleRate, channels: sound.channels === 1 ? 1 : 2, bitrate });
  // The encoder hands out its own memory, which its next call overwrites.
  for await (const block of sound.blocks()) yield Buffer.from(encoder.encode(block.slice(0, 2)));
  // The encoder holds back samples until it has a full MP3 frame, so without this the end of the
  // sound would be lost.
  yield Buffer.from(encoder.finalize());
}

export const writeMp3 = (path: string, sound: Sound) => writeFile(path, encodeMp3(sound));
