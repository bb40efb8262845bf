import { stat } from 'node:fs/promises';
import type { World } from '../../kit/world';
import { measure } from '../../audio/measure';
import { readMp4Facts } from '../../audio/mp4';
import { openSound } from '../../audio/openSound';
import { withEffect, type Sound } from '../../audio/sound';
import { writeMp3, writeWav } from '../../audio/writeSound';
import { JobFailure } from '../pending/jobs';
import type { Checkpoint } from '../pending/steps';
import { findObject, objectFile, writeObject } from '../storage/objects';
import type { Audio, MasterFormat } from './items';

/** What long work on sound files needs. */
export type Workshop = { world: World; checkpoint: Checkpoint };

function interruptible(sound: Sound, checkpoint: Checkpoint) {
  return withEffect(sound, () => (block) => {
    checkpoint();
    return block;
  });
}

export async function soundOf({ world, checkpoint }: Workshop, { key }: Audio) {
  const file = await findObject(world, key);
  if (!file) throw new JobFailure('FileReadingException');
  const sound = await openSound(file);
  if (!sound) throw new JobFailure('InvalidAudioFormat');
  return interruptible(sound, checkpoint);
}

async function readFacts(file: string, checkpoint: Checkpoint) {
  const sound = await openSound(file);
  if (!sound) {
    const facts = await readMp4Facts(file);
    return facts && { ...facts, format: 'm4a', waveform: [] };
  }
  const { format, sampleRate, channels, bitDepth } = sound;
  return { format, sampleRate, channels, bitDepth, ...(await measure(interruptible(sound, checkpoint))) };
}

/** Reads a stored file to its end. */
export async function describeAudio({ world, checkpoint }: Workshop, key: string): Promise<Audio> {
  const file = objectFile(world, key);
  const { size: bytes } = await stat(file);
  const facts = await readFacts(file, checkpoint);
  if (!facts && bytes > 0) throw new JobFailure('InvalidAudioFormat');
  if (!facts?.duration) throw new JobFailure('FileTooShort');
  return { key, streamKey: key, bytes, ...facts };
}

/** Gives the key, which is `name` with the format's ending. */
export async function storeSound(
  { world, checkpoint }: Workshop,
  name: string,
  sound: Sound,
  format: MasterFormat = 'wav',
) {
  const key = `${name}.${format === 'mp3' ? 'mp3' : 'wav'}`;
  await writeObject(world, key, async (path) => {
    await (format === 'mp3' ? writeMp3(path, sound) : writeWav(path, sound, format === 'hdwav' ? 24 : 16));
    checkpoint();
  });
  return key;
}
