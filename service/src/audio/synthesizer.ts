import { roundLevel } from './measure';
import { StepSeconds, Steps, notesAt, type Note, type Song } from './score';
import type { Sound } from './sound';

export const SongFormat = { sampleRate: 44_100, channels: 1 };
export const SongSeconds = Steps * StepSeconds;

const StepFrames = SongFormat.sampleRate * StepSeconds;
/** Each step fades in and out over this many frames, or it would click. */
const EdgeFrames = 64;

const fallPerFrame = ({ decay }: Note) => Math.exp(-1 / (decay * SongFormat.sampleRate));

/** A dying sine is a two-term recurrence: far cheaper than a sine and an exponential for each sample. */
function addTone(samples: Float32Array, note: Note, hertz: number) {
  const angle = (2 * Math.PI * hertz) / SongFormat.sampleRate;
  const fall = fallPerFrame(note);
  const [turn, damping] = [2 * fall * Math.cos(angle), fall * fall];
  let [previous, current] = [0, note.gain * fall * Math.sin(angle)];
  for (let at = 1; at < samples.length; at++) {
    samples[at]! += current;
    const next = turn * current - damping * previous;
    previous = current;
    current = next;
  }
}

function addNoise(samples: Float32Array, note: Note) {
  const fall = fallPerFrame(note);
  for (let at = 0, seed = 1, gain = note.gain; at < samples.length; at++, gain *= fall) {
    seed = (seed * 48_271) % 0x7fffffff;
    samples[at]! += gain * (seed / 0x40000000 - 1);
  }
}

function renderStep(notes: Note[]) {
  const samples = new Float32Array(StepFrames);
  for (const note of notes) {
    if (note.hertz) addTone(samples, note, note.hertz);
    else addNoise(samples, note);
  }
  for (let at = 0; at < EdgeFrames; at++) {
    samples[at]! *= at / EdgeFrames;
    samples[StepFrames - 1 - at]! *= at / EdgeFrames;
  }
  return samples;
}

export const playSong = (song: Song): Sound => ({
  ...SongFormat,
  *blocks() {
    for (let step = 0; step < Steps; step++) yield [renderStep(notesAt(song, step))];
  },
});

const powerOf = ({ hertz, gain, decay }: Note) =>
  ((gain * gain) / (hertz ? 2 : 3)) *
  (decay / (2 * StepSeconds)) *
  (1 - Math.exp((-2 * StepSeconds) / decay));

/** Worked out from the notes, so that listing a library renders nothing. */
export const songWaveform = (song: Song) =>
  Array.from({ length: Steps }, (_, step) =>
    roundLevel(Math.sqrt(notesAt(song, step).reduce((power, note) => power + powerOf(note), 0))),
  );
