import type { FileHandle } from 'node:fs/promises';
import { DamagedSound, type SoundFormat } from './sound';

type Encoding = SoundFormat & { bitDepth: number; isFloat: boolean; isLittleEndian: boolean };
export type PcmLayout = Encoding & { start: number; end: number };

const MaxChunks = 1000;

export async function readAt(file: FileHandle, position: number, length: number) {
  const { buffer } = await file.read(Buffer.alloc(length), 0, length, position);
  return buffer;
}

/** WAV and AIFF are both rows of named chunks; they differ in byte order. */
async function findChunk(file: FileHandle, name: string, isLittleEndian: boolean) {
  const { size } = await file.stat();
  for (let position = 12, count = 0; position + 8 <= size && count < MaxChunks; count++) {
    const header = await readAt(file, position, 8);
    const length = isLittleEndian ? header.readUInt32LE(4) : header.readUInt32BE(4);
    const start = position + 8;
    // A recorder that was stopped abruptly leaves a length of zero, or one beyond the file's end.
    if (header.toString('latin1', 0, 4) === name)
      return { start, end: Math.min(start + (length || size), size) };
    position = start + length + (length % 2);
  }
  throw new DamagedSound(`No "${name}" chunk.`);
}

const WavCodes = { integer: 1, float: 3, extensible: 0xfffe };

/** Nothing for a WAV file that holds compressed sound. */
export async function readWavLayout(file: FileHandle): Promise<PcmLayout | undefined> {
  const header = await readAt(file, (await findChunk(file, 'fmt ', true)).start, 26);
  const code = header.readUInt16LE(header.readUInt16LE(0) === WavCodes.extensible ? 24 : 0);
  if (code !== WavCodes.integer && code !== WavCodes.float) return undefined;
  return {
    channels: header.readUInt16LE(2),
    sampleRate: header.readUInt32LE(4),
    bitDepth: header.readUInt16LE(14),
    isFloat: code === WavCodes.float,
    isLittleEndian: true,
    ...(await findChunk(file, 'data', true)),
  };
}

const readExtendedFloat = (bytes: Buffer, at: number) =>
  bytes.readUInt32BE(at + 2) * 2 ** (bytes.readUInt16BE(at) - 16383 - 31);

/** Nothing for an AIFF-C file that holds compressed sound. */
export async function readAiffLayout(file: FileHandle): Promise<PcmLayout | undefined> {
  const common = await findChunk(file, 'COMM', false);
  const header = await readAt(file, common.start, 22);
  const code = common.end - common.start >= 22 ? header.toString('latin1', 18, 22).toLowerCase() : 'none';
  if (!['none', 'sowt', 'fl32', 'fl64'].includes(code)) return undefined;
  const data = await findChunk(file, 'SSND', false);
  return {
    channels: header.readUInt16BE(0),
    sampleRate: Math.round(readExtendedFloat(header, 8)),
    bitDepth: header.readUInt16BE(6),
    isFloat: code.startsWith('fl'),
    isLittleEndian: code === 'sowt',
    start: data.start + 8 + (await readAt(file, data.start, 4)).readUInt32BE(0),
    end: data.end,
  };
}
