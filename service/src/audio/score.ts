import { pick } from '../kit/pick';

/** A song is a row of eighth notes at 120 beats a minute. */
export const StepSeconds = 0.25;
export const Steps = 120;

export type Note = {
  /** Without one it is a burst of noise. */
  hertz?: number;
  gain: number;
  /** Seconds in which it falls to about a third. */
  decay: number;
};

export type Song = {
  /** Sounds all the way through, stronger than any other note. */
  pitch: number;
  /** Chooses the chords, the figure and the order of quiet and loud parts. */
  tune: number;
  volume: number;
};

type Part = { level: number; hasBass?: true; hasDrums?: true };

const Intro: Part = { level: 0.42 };
const Verse: Part = { level: 0.66, hasBass: true };
const Groove: Part = { level: 0.78, hasBass: true, hasDrums: true };
const Chorus: Part = { level: 1, hasBass: true, hasDrums: true };

const Forms = [
  [Verse, Groove, Chorus, Chorus, Intro, Groove, Chorus, Verse],
  [Intro, Verse, Groove, Chorus, Chorus, Verse, Chorus, Intro],
  [Groove, Chorus, Verse, Intro, Groove, Chorus, Chorus, Groove],
  [Verse, Chorus, Groove, Verse, Chorus, Intro, Chorus, Verse],
  [Intro, Groove, Groove, Chorus, Verse, Groove, Chorus, Intro],
];

/** In semitones above the key note. Each of them suits the key note held above it. */
const Chords = {
  I: [0, 4, 7, 12],
  ii: [2, 5, 9, 12],
  IV: [5, 9, 12, 17],
  V: [7, 12, 14, 19],
  vi: [9, 12, 16, 21],
};
const Progressions = [
  [Chords.I, Chords.V, Chords.vi, Chords.IV],
  [Chords.vi, Chords.IV, Chords.I, Chords.V],
  [Chords.I, Chords.vi, Chords.ii, Chords.V],
];
const Figures = [
  [0, 1, 2, 3, 2, 1, 2, 1],
  [0, 2, 1, 3, 0, 2, 3, 2],
  [3, 2, 1, 0, 1, 2, 3, 1],
  [0, 3, 2, 3, 1, 3, 2, 3],
];
const Accents = [1, 0.8, 0.9, 0.84, 0.96, 0.78, 0.92, 0.86];

/** The same note, in the octave that begins at `lowest`. */
const inOctave = (hertz: number, lowest: number) => hertz / 2 ** Math.floor(Math.log2(hertz / lowest));

function drums(step: number): Note[] {
  if (step % 4 === 0)
    return [
      { hertz: 48, gain: 0.6, decay: 0.035 },
      { gain: 0.3, decay: 0.004 },
    ];
  return [step % 4 === 2 ? { gain: 0.9, decay: 0.04 } : { gain: 0.35, decay: 0.012 }];
}

export function notesAt({ pitch, tune, volume }: Song, step: number): Note[] {
  const part = pick(pick(Forms, tune), Math.floor(step / 16));
  const chord = pick(pick(Progressions, tune), Math.floor(step / 8));
  // Two octaves down and more, so that no note of the figure meets the held one.
  const key = Math.min(inOctave(pitch, 160), pitch / 4);
  const hertzOf = (semitones: number) => key * 2 ** (semitones / 12);
  const notes: Note[] = [
    { hertz: pitch, gain: 1, decay: 0.5 },
    { hertz: hertzOf(pick(chord, pick(pick(Figures, tune), step))), gain: 0.55, decay: 0.14 },
    ...(part.hasBass ? [{ hertz: hertzOf(chord[0]! - 12), gain: 0.36, decay: 0.3 }] : []),
    ...(part.hasDrums ? drums(step) : []),
  ];
  const fadeOut = Math.min(1, 0.4 + (Steps - step) / 12);
  const level = volume * part.level * pick(Accents, step + tune) * fadeOut;
  return notes.map((note) => ({ ...note, gain: note.gain * level }));
}
