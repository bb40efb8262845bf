import { buffer } from 'node:stream/consumers';
import type { Exchange } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { defineMemory } from '../../kit/world';
import { excerpt } from '../../audio/sound';
import { playSong, SongSeconds } from '../../audio/synthesizer';
import { encodeMp3 } from '../../audio/writeSound';
import { pitchOf } from '../storage/tones';

const Sample = { tune: 1, seconds: 10 };
const Full = { tune: 2, seconds: SongSeconds };

/** Two pieces, each as it was mixed and at two loudnesses, for the catalogue's stories. */
const Recordings = new Map([
  ['1_sample_original', { ...Sample, volume: 0.17 }],
  ['1_sample_master_low', { ...Sample, volume: 0.24 }],
  ['1_sample_master_high', { ...Sample, volume: 0.34 }],
  ['2_original', { ...Full, volume: 0.17 }],
  ['2_master_lo', { ...Full, volume: 0.24 }],
  ['2_master_hi', { ...Full, volume: 0.34 }],
]);

const encoded = defineMemory(() => new Map<string, Promise<Buffer>>());

export async function sendComparison({ world, response, params: { name = '' } }: Exchange) {
  const recording = Recordings.get(name);
  if (!recording) throw new HttpError(404, 'There is no such recording.');
  const { tune, volume, seconds } = recording;
  const files = encoded(world);
  if (!files.has(name)) {
    const sound = excerpt(playSong({ pitch: pitchOf(tune), tune, volume }), 0, seconds);
    files.set(name, buffer(encodeMp3(sound, 96)));
  }
  const file = await files.get(name)!;
  response.writeHead(200, { 'Content-Type': 'audio/mpeg', 'Content-Length': file.length }).end(file);
}
