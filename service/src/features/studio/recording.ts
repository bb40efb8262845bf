import { stat } from 'node:fs/promises';
import type { World } from '../../kit/world';
import { measure } from '../../audio/measure';
import { inMemory } from '../../audio/sound';
import { writeWav } from '../../audio/writeSound';
import type { Composition, StudioStem } from '../library/items';
import { findItem } from '../library/shelf';
import { objectFile, renderWhenAsked, writeObject } from '../storage/objects';
import { StemTypes } from './music/arrangement';
import { perform } from './music/perform';

const WaveformPointsPerSecond = 8;

export const mixKey = (projectId: string) => `${projectId}.mix.wav`;

// The editor mixes the stems itself, and nobody should wait for what it doesn't play.
renderWhenAsked((world, key) => {
  const project = findItem(world, key.split('.')[0]);
  return project?.studio && key === mixKey(project.id) ? perform(project.studio.song, StemTypes) : undefined;
});

/** Writes the four stems as objects of the project. */
export async function recordSong(world: World, projectId: string, song: Composition) {
  const stems: StudioStem[] = [];
  for (const type of StemTypes) {
    const key = `${projectId}.${type.toLowerCase()}.wav`;
    const sound = await inMemory(perform(song, [type]));
    await writeObject(world, key, (path) => writeWav(path, sound));
    const { size } = await stat(objectFile(world, key));
    const { waveform } = await measure(sound, Math.ceil(song.seconds * WaveformPointsPerSecond));
    stems.push({ type, key, bytes: size, waveform });
  }
  return stems;
}
