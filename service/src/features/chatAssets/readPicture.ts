import { open } from 'node:fs/promises';
import type { Picture } from './uploadedFiles';

/** A camera puts its notes and a thumbnail before the size. */
const HeadBytes = 1 << 20;

/** A phone held upright stores its picture lying down, and says so in a note. */
function isTurned(notes: Buffer) {
  const places = [
    { tag: '011200030000000100', offset: 9 },
    { tag: '1201030001000000', offset: 8 },
  ];
  return places.some(({ tag, offset }) => {
    const at = notes.indexOf(tag, 0, 'hex');
    return at >= 0 && (notes[at + offset] ?? 0) >= 5;
  });
}

function readJpeg(head: Buffer): Picture | undefined {
  for (let at = 2; at + 9 <= head.length && head[at] === 0xff; at += 2 + head.readUInt16BE(at + 2)) {
    const isFrame = [0xc0, 0xc1, 0xc2].includes(head[at + 1]!);
    if (!isFrame) continue;
    const [rows, columns] = [head.readUInt16BE(at + 5), head.readUInt16BE(at + 7)];
    const [width, height] = isTurned(head.subarray(0, at)) ? [rows, columns] : [columns, rows];
    return { format: 'jpg', width, height };
  }
  return undefined;
}

function readHead(head: Buffer): Picture | undefined {
  if (head.length < 26) return undefined;
  const magic = head.toString('latin1', 0, 4);
  if (magic === '\x89PNG')
    return { format: 'png', width: head.readUInt32BE(16), height: head.readUInt32BE(20) };
  if (magic.startsWith('BM'))
    return { format: 'bmp', width: head.readInt32LE(18), height: Math.abs(head.readInt32LE(22)) };
  return magic.startsWith('\xff\xd8') ? readJpeg(head) : undefined;
}

/** By content, whatever the file's name says. Nothing for a format that phones don't draw. */
export async function readPicture(path: string) {
  const file = await open(path);
  const { buffer, bytesRead } = await file.read(Buffer.alloc(HeadBytes)).finally(() => file.close());
  const picture = readHead(buffer.subarray(0, bytesRead));
  return picture && picture.width > 0 && picture.height > 0 ? picture : undefined;
}
