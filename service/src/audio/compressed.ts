import { createReadStream } from 'node:fs';
import { DamagedSound, type SoundFile } from './sound';

type Decoded = { channelData: Float32Array[]; samplesDecoded: number; sampleRate: number; bitDepth?: number };
type Decoder = {
  ready: Promise<void>;
  decode(bytes: Uint8Array): Decoded | Promise<Decoded>;
  flush?(): Promise<Decoded>;
  free(): void;
};

/** Loaded when first needed: most runs of the service never see a compressed file. */
const Decoders = {
  mp3: async () => new (await import('mpg123-decoder')).MPEGDecoder(),
  flac: async () => new (await import('@wasm-audio-decoders/flac')).FLACDecoder(),
  ogg: async () => new (await import('@wasm-audio-decoders/ogg-vorbis')).OggVorbisDecoder(),
} satisfies Record<string, () => Promise<Decoder>>;

type CompressedFormat = keyof typeof Decoders;

const BytesPerPiece = 32 * 1024;

const asDamage = (cause: unknown): never => {
  throw new DamagedSound('The decoder gave up.', { cause });
};

async function* decodePieces(path: string, format: CompressedFormat) {
  const decoder: Decoder = await Decoders[format]();
  await decoder.ready;
  const decode = async (bytes: Buffer) => decoder.decode(new Uint8Array(bytes));
  try {
    for await (const bytes of createReadStream(path, { highWaterMark: BytesPerPiece })) {
      const piece = await decode(bytes as Buffer).catch(asDamage);
      if (piece.samplesDecoded > 0) yield piece;
    }
    const rest = await decoder.flush?.().catch(asDamage);
    if (rest?.samplesDecoded) yield rest;
  } finally {
    decoder.free();
  }
}

/** Nothing when the file holds no sound that the format's decoder knows. */
export async function openCompressed(path: string, format: CompressedFormat): Promise<SoundFile | undefined> {
  for await (const { sampleRate, channelData, bitDepth } of decodePieces(path, format)) {
    return {
      format,
      sampleRate,
      channels: channelData.length,
      bitDepth: format === 'flac' ? bitDepth : undefined,
      async *blocks() {
        for await (const piece of decodePieces(path, format)) yield piece.channelData;
      },
    };
  }
  return undefined;
}
