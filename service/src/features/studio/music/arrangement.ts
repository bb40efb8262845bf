import { pick } from '../../../kit/pick';
import type { StudioProjectAudioAssetType as StemType } from '../../../schema.generated';
import type { Instrument } from './instruments';

export const EighthsPerBar = 8;
const BarsPerPhrase = 4;

export type Note = {
  instrument: Instrument;
  /** Both in eighths, from the beginning of the bar. */
  at: number;
  length?: number;
  /** In semitones above the key note, in the bass's octave. */
  pitch?: number;
  gain: number;
  /** From -1, left, to 1. */
  pan?: number;
};

type Section = 'intro' | 'verse' | 'chorus' | 'bridge' | 'outro';
type Bar = { tune: number; section: Section; inPhrase: number; chord: number[] };

const Form = 'intro verse verse chorus chorus verse bridge chorus chorus outro'.split(' ') as Section[];
const Tempos = [100, 112, 92, 120, 106];
const KeyHertz = [55, 49, 61.74, 51.91, 58.27, 46.25, 65.41];

/** Of a minor key, root first. */
const Chords = { i: [0, 3, 7], III: [3, 7, 10], iv: [5, 8, 12], VI: [8, 12, 15], VII: [10, 14, 17] };
const { i, III, iv, VI, VII } = Chords;
const Progressions = [
  [i, VI, III, VII],
  [i, VII, VI, VII],
  [VI, VII, i, III],
  [i, iv, VI, VII],
];

/** Where each sung note begins, how long it is, and which note of the chord it takes. */
type Line = [at: number, length: number, chordNote: number][];
// prettier-ignore
const Calls: Line[] = [
  [[0, 1, 2], [1, 1, 2], [2, 2, 1], [4, 1, 0], [5, 2.5, 1]],
  [[1, 1, 0], [2, 1, 1], [3, 2, 2], [5, 1, 1], [6, 2, 2]],
  [[0, 3, 2], [3, 1, 1], [4, 2, 0], [6, 2, 1]],
];
// prettier-ignore
const Answers: Line[] = [[[0, 1, 1], [1, 3.5, 0]], [[0, 2, 2], [2, 3, 1]]];

const eighths = (step: number) => Array.from({ length: EighthsPerBar / step }, (_, index) => index * step);
/** The same note in the octave that begins at `lowest`, so that each stem keeps to a register of its own. */
const inOctave = (pitch: number, lowest: number) => lowest + ((((pitch - lowest) % 12) + 12) % 12);

function vocals({ tune, section, inPhrase, chord }: Bar): Note[] {
  if (section === 'intro' || section === 'outro') return [];
  const isChorus = section === 'chorus';
  const lines = inPhrase % 2 === 1 || section === 'bridge' ? Answers : Calls;
  return pick(lines, tune + Number(isChorus) + Math.floor(inPhrase / 2)).map(([at, length, chordNote]) => ({
    instrument: 'singer',
    at,
    length: length - 0.25,
    pitch: inOctave(chord[chordNote]!, isChorus ? 39 : 36),
    gain: isChorus ? 0.17 : 0.12,
  }));
}

function drums({ section, inPhrase }: Bar): Note[] {
  const hits = (instrument: Instrument, places: number[], gain: number, pan = 0) =>
    places.map((at) => ({ instrument, at, gain, pan }));
  if (section === 'intro' || section === 'outro') return hits('hat', eighths(2), 0.16, 0.4);
  const isChorus = section === 'chorus';
  const fill = inPhrase === BarsPerPhrase - 1 ? hits('snare', [6.5, 7, 7.5], 0.12, -0.2) : [];
  if (section === 'bridge') return [...hits('kick', [0], 0.3), ...fill];
  return [
    ...hits('kick', isChorus ? eighths(2) : [0, 3, 4], 0.32),
    ...hits('snare', [2, 6], isChorus ? 0.2 : 0.14),
    ...hits('hat', eighths(isChorus ? 0.5 : 1), 0.12, 0.4),
    ...hits('crash', isChorus && inPhrase === 0 ? [0] : [], 0.16, -0.5),
    ...fill,
  ];
}

function bass({ section, chord }: Bar): Note[] {
  const note = { instrument: 'bass', pitch: chord[0]!, gain: 0.15 } as const;
  if (section === 'chorus') return eighths(1).map((at) => ({ ...note, at, length: 0.8 }));
  if (section === 'verse') return [0, 3, 6].map((at) => ({ ...note, at, length: 1.8 }));
  return [{ ...note, at: 0, length: 7 }];
}

function keys({ tune, section, chord }: Bar): Note[] {
  const pitches = chord.map((pitch) => inOctave(pitch, 22));
  const pad = pitches.map((pitch, index): Note => ({
    instrument: 'pad',
    at: 0,
    length: 7.5,
    pitch,
    gain: section === 'verse' ? 0.03 : 0.042,
    pan: 0.7 * (index - 1),
  }));
  const figure = eighths(section === 'chorus' ? 0.5 : 1).map((at, index): Note => ({
    instrument: 'pluck',
    at,
    length: 0.5,
    pitch: pick(pitches, index * (1 + (tune % 2))),
    gain: 0.07,
    pan: index % 2 ? 0.6 : -0.6,
  }));
  return section === 'verse' ? pad : [...pad, ...figure];
}

const players: Record<StemType, (bar: Bar) => Note[]> = {
  Vocals: vocals,
  Drums: drums,
  Bass: bass,
  Other: keys,
};

export const StemTypes = Object.keys(players) as StemType[];

export const barSecondsOf = (tune: number) => 240 / pick(Tempos, tune);
export const keyHertzOf = (tune: number) => pick(KeyHertz, tune);
/** The length in which every section of the form gets one phrase. */
export const naturalSecondsOf = (tune: number) =>
  Math.round(barSecondsOf(tune) * BarsPerPhrase * Form.length);

/** What one stem plays in one bar. All stems follow the same form and chords; a very short song is all chorus. */
export function notesOf(stem: StemType, tune: number, bar: number, barCount: number) {
  const phrases = Math.ceil(barCount / BarsPerPhrase);
  const place = Math.floor((Math.floor(bar / BarsPerPhrase) * Form.length) / phrases);
  const section = phrases < 4 ? 'chorus' : Form[place]!;
  const inPhrase = bar % BarsPerPhrase;
  const chord = pick(Progressions, tune + (section === 'bridge' ? 2 : 0))[inPhrase]!;
  return players[stem]({ tune, section, inPhrase, chord });
}
