import { wavHeader } from '../audio/writeSound';

const { PI, cos, hypot, round, sin, sqrt } = Math;

type Recording = {
  seconds?: number;
  sampleRate?: number;
  channels?: number;
  bitDepth?: number;
  gain?: number;
};

/** A low, a middle and a high note; twice as loud in the second half. */
export const Chord = [80, 1000, 9000];

function chordSamples({ seconds = 6, sampleRate = 44_100, gain = 0.05 }: Recording = {}) {
  const frames = seconds * sampleRate;
  return new Float32Array(frames).map((_, frame) => {
    const sum = Chord.reduce((total, hertz) => total + sin((2 * PI * hertz * frame) / sampleRate), 0);
    return sum * gain * (frame < frames / 2 ? 1 : 2);
  });
}

function pcm(recording: Recording, write: 'writeIntLE' | 'writeIntBE') {
  const { channels = 1, bitDepth = 16 } = recording;
  const samples = chordSamples(recording);
  const width = bitDepth / 8;
  const bytes = Buffer.alloc(samples.length * channels * width);
  for (let at = 0; at < samples.length * channels; at++)
    bytes[write](round(samples[(at / channels) | 0]! * 2 ** (bitDepth - 1)), at * width, width);
  return bytes;
}

export function aWav(recording: Recording = {}) {
  const { sampleRate = 44_100, channels = 1, bitDepth = 16 } = recording;
  const data = pcm(recording, 'writeIntLE');
  return Buffer.concat([wavHeader({ sampleRate, channels }, bitDepth, data.length), data]);
}

/** Mono, 24 bits, 44.1 kHz, six seconds. */
export function anAiff() {
  const data = pcm({ bitDepth: 24 }, 'writeIntBE');
  const chunk = (name: string, ...parts: Buffer[]) => {
    const header = Buffer.from(`${name}....`);
    header.writeUInt32BE(Buffer.concat(parts).length, 4);
    return Buffer.concat([header, ...parts]);
  };
  const common = Buffer.from('0001000409980018400eac44000000000000', 'hex');
  return chunk('FORM', Buffer.from('AIFF'), chunk('COMM', common), chunk('SSND', Buffer.alloc(8), data));
}

export const fetchBytes = async (url: string | null | undefined) =>
  Buffer.from(await (await fetch(url!)).arrayBuffer());

/** Of a mono WAV file of 16 bits. */
export async function fetchSamples(url: string | null | undefined) {
  const bytes = await fetchBytes(url);
  const samples = new Float32Array(
    new Int16Array(bytes.buffer, bytes.byteOffset + 44, (bytes.length - 44) / 2),
  );
  for (let at = 0; at < samples.length; at++) samples[at]! /= 0x8000;
  return samples;
}

export const decibels = (ratio: number) => 20 * Math.log10(ratio);

export function meanLevel(samples: Float32Array) {
  let energy = 0;
  for (let at = 0; at < samples.length; at++) energy += samples[at]! ** 2;
  return sqrt(energy / samples.length);
}

/** How strong one pitch is in samples of 44.1 kHz, heard through the window that a browser's analyser uses. */
export function strengthMeter(samples: Float32Array) {
  const windowed = samples.map((sample, at) => {
    const turn = (2 * PI * at) / samples.length;
    return sample * (0.42 - 0.5 * cos(turn) + 0.08 * cos(2 * turn));
  });
  return (hertz: number) => {
    const angle = (2 * PI * hertz) / 44_100;
    const turn = 2 * cos(angle);
    let [last, beforeLast] = [0, 0];
    for (let at = 0; at < windowed.length; at++) {
      const next = windowed[at]! + turn * last - beforeLast;
      beforeLast = last;
      last = next;
    }
    return hypot(last - beforeLast * cos(angle), beforeLast * sin(angle)) / windowed.length;
  };
}
