import { stat } from 'node:fs/promises';
import type { World } from '../../kit/world';
import { measure } from '../audio/measure';
import { writeWav } from '../audio/writeSound';
import type { Composition, StudioStem } from '../library/items';
import { objectFile, writeObject } from '../storage/objects';
import { StemTypes } from './music/arrangement';
import { perform } from './music/perform';

const WaveformPointsPerSecond = 8;

export const mixKey = (projectId: string) => `${projectId}.mix.wav`;

/** Writes the four stems and their mix as objects of the project. */
export async function recordSong(world: World, projectId: string, song: Composition) {
  const stems: StudioStem[] = [];
  for (const type of StemTypes) {
    const key = `${projectId}.${type.toLowerCase()}.wav`;
    const sound = perform(song, [type]);
    await writeObject(world, key, (path) => writeWav(path, sound));
    const { size } = await stat(objectFile(world, key));
    const { waveform } = await measure(sound, Math.ceil(song.seconds * WaveformPointsPerSecond));
    stems.push({ type, key, bytes: size, waveform });
  }
  await writeObject(world, mixKey(projectId), (path) => writeWav(path, perform(song, StemTypes)));
  return stems;
}
