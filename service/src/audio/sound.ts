/** A stretch of sound: one list of samples between -1 and 1 for each channel. */
export type Block = Float32Array[];

export type SoundFormat = { sampleRate: number; channels: number };

/** Sound of any length, handed over piece by piece so that it never has to fit into memory. */
export type Sound = SoundFormat & { blocks(): AsyncIterable<Block> | Iterable<Block> };

export type SoundFile = Sound & {
  format: 'wav' | 'aiff' | 'mp3' | 'flac' | 'ogg';
  /** Lossy formats have none. */
  bitDepth?: number;
};

/** The file is of a known format, but its content is not what that format promises. */
export class DamagedSound extends Error {}

export const framesOf = (block: Block) => block[0]?.length ?? 0;

export const fromDecibels = (decibels: number) => 10 ** (decibels / 20);

/** `createEffect` runs once for each pass, since effects remember what they have heard. */
export const withEffect = (sound: Sound, createEffect: () => (block: Block) => Block): Sound => ({
  ...sound,
  async *blocks() {
    const effect = createEffect();
    for await (const block of sound.blocks()) yield effect(block);
  },
});

export const excerpt = (sound: Sound, startSeconds: number, seconds: number): Sound => ({
  ...sound,
  async *blocks() {
    const start = Math.round(startSeconds * sound.sampleRate);
    const end = start + Math.round(seconds * sound.sampleRate);
    let position = 0;
    for await (const block of sound.blocks()) {
      const part = block.map((samples) => samples.subarray(Math.max(0, start - position), end - position));
      if (framesOf(part) > 0) yield part;
      position += framesOf(block);
      if (position >= end) return;
    }
  },
});

/** For a short sound that is gone through more than once. */
export async function inMemory(sound: Sound): Promise<Sound> {
  const kept: Block[] = [];
  for await (const block of sound.blocks()) kept.push(block);
  return { ...sound, blocks: () => kept };
}
