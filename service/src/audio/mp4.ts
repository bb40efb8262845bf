import { open, type FileHandle } from 'node:fs/promises';
import { readAt } from './pcmHeaders';

type Span = { start: number; end: number };

const MaxBoxes = 1000;

async function findBox(
  file: FileHandle,
  within: Span,
  [name, ...inner]: string[],
): Promise<Span | undefined> {
  if (!name) return within;
  for (let position = within.start, count = 0; position + 8 <= within.end && count < MaxBoxes; count++) {
    const header = await readAt(file, position, 16);
    const isLarge = header.readUInt32BE(0) === 1;
    const length = isLarge ? Number(header.readBigUInt64BE(8)) : header.readUInt32BE(0);
    const box = { start: position + (isLarge ? 16 : 8), end: Math.min(position + length, within.end) };
    if (length < 8) break;
    if (header.toString('latin1', 4, 8) === name) return findBox(file, box, inner);
    position = box.end;
  }
  return undefined;
}

async function readFacts(file: FileHandle) {
  const whole = { start: 0, end: (await file.stat()).size };
  const read = async (...path: string[]) => {
    const box = await findBox(file, whole, ['moov', 'trak', 'mdia', ...path]);
    return box && readAt(file, box.start, 40);
  };
  const [handler, times, description] = await Promise.all([
    read('hdlr'),
    read('mdhd'),
    read('minf', 'stbl', 'stsd'),
  ]);
  if (handler?.toString('latin1', 8, 12) !== 'soun' || !times || !description) return undefined;
  const isWide = times[0] === 1;
  const sampleRate = times.readInt32BE(isWide ? 20 : 12);
  const frames = isWide ? Number(times.readBigUInt64BE(24)) : times.readUInt32BE(16);
  return sampleRate > 0
    ? { sampleRate, channels: description.readUInt16BE(32), duration: frames / sampleRate }
    : undefined;
}

/** What an M4A file tells of itself. Players know its sound; this service has no decoder for it. */
export async function readMp4Facts(path: string) {
  const file = await open(path);
  try {
    return (await readAt(file, 4, 4)).toString('latin1') === 'ftyp' ? await readFacts(file) : undefined;
  } finally {
    await file.close();
  }
}
