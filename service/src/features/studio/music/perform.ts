import type { StudioProjectAudioAssetType as StemType } from '../../../schema.generated';
import type { Block, Sound } from '../../../audio/sound';
import type { Composition } from '../../library/items';
import { barSecondsOf, EighthsPerBar, keyHertzOf, notesOf, type Note } from './arrangement';
import { instruments, SampleRate } from './instruments';

/** No note rings longer than this into the next bar. */
const TailFrames = 1.5 * SampleRate;
const FadeOutFrames = 2 * SampleRate;

/** A song has few different notes, so each is rendered once. */
function createSampler(tune: number) {
  const eighthSeconds = barSecondsOf(tune) / EighthsPerBar;
  const known = new Map<string, Float32Array>();
  return ({ instrument, pitch = 0, length = 0 }: Note) => {
    const name = [instrument, pitch, length].join();
    if (!known.has(name))
      known.set(name, instruments[instrument](keyHertzOf(tune) * 2 ** (pitch / 12), length * eighthSeconds));
    return known.get(name)!;
  };
}

function addNote([left, right]: Block, samples: Float32Array, start: number, { gain, pan = 0 }: Note) {
  const [toLeft, toRight] = [gain * Math.min(1 - pan, 1), gain * Math.min(1 + pan, 1)];
  for (let at = 0; at < samples.length; at++) {
    left![start + at]! += samples[at]! * toLeft;
    right![start + at]! += samples[at]! * toRight;
  }
}

function fadeOut(samples: Float32Array, framesLeft: number) {
  for (let at = Math.max(framesLeft - FadeOutFrames, 0); at < samples.length; at++)
    samples[at]! *= (framesLeft - at) / FadeOutFrames;
}

/** The given stems played together, in stereo, a bar at a time. */
export function perform({ tune, seconds }: Composition, stems: StemType[]): Sound {
  const frames = Math.round(seconds * SampleRate);
  const barFrames = Math.round(barSecondsOf(tune) * SampleRate);
  const barCount = Math.ceil(frames / barFrames);
  const samplesOf = createSampler(tune);
  return {
    sampleRate: SampleRate,
    channels: 2,
    *blocks() {
      const ringing = [0, 1].map(() => new Float32Array(barFrames + TailFrames));
      for (let bar = 0; bar < barCount; bar++) {
        for (const note of stems.flatMap((stem) => notesOf(stem, tune, bar, barCount)))
          addNote(ringing, samplesOf(note), Math.round((note.at * barFrames) / EighthsPerBar), note);
        const framesLeft = frames - bar * barFrames;
        const block = ringing.map((samples) => samples.slice(0, Math.min(barFrames, framesLeft)));
        for (const samples of block) fadeOut(samples, framesLeft);
        for (const samples of ringing) samples.copyWithin(0, barFrames).fill(0, TailFrames);
        yield block;
      }
    },
  };
}
