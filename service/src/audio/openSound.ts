import { open, type FileHandle } from 'node:fs/promises';
import { openCompressed } from './compressed';
import { readAiffLayout, readAt, readWavLayout } from './pcmHeaders';
import { readPcmBlocks } from './pcmSamples';
import { DamagedSound, type SoundFile } from './sound';

const MaxChannels = 32;
const SampleRates = { lowest: 3000, highest: 768_000 };

function formatOf(start: Buffer): SoundFile['format'] | undefined {
  const text = start.toString('latin1');
  if (/^RIFF.{4}WAVE/s.test(text)) return 'wav';
  if (/^FORM.{4}AIF[FC]/s.test(text)) return 'aiff';
  if (text.startsWith('fLaC')) return 'flac';
  if (text.startsWith('OggS')) return text.includes('vorbis') ? 'ogg' : undefined;
  const isMpegFrame = start.readUInt16BE(0) >= 0xffe0 && (start[1]! & 0b110) === 0b010;
  return text.startsWith('ID3') || isMpegFrame ? 'mp3' : undefined;
}

async function openPcm(path: string, file: FileHandle, format: 'wav' | 'aiff') {
  const layout = await (format === 'wav' ? readWavLayout : readAiffLayout)(file);
  if (!layout) return undefined;
  const { sampleRate, channels, bitDepth } = layout;
  const isPlausible =
    channels >= 1 &&
    channels <= MaxChannels &&
    sampleRate >= SampleRates.lowest &&
    sampleRate <= SampleRates.highest;
  if (!isPlausible) throw new DamagedSound(`${channels} channels at ${sampleRate} Hz.`);
  return { format, sampleRate, channels, bitDepth, blocks: () => readPcmBlocks(path, layout) };
}

/** Goes by the content, never by the name. Nothing when it is no sound of a known format. */
export async function openSound(path: string): Promise<SoundFile | undefined> {
  const file = await open(path);
  try {
    const format = formatOf(await readAt(file, 0, 64));
    if (!format) return undefined;
    return await (format === 'wav' || format === 'aiff'
      ? openPcm(path, file, format)
      : openCompressed(path, format));
  } finally {
    await file.close();
  }
}
