/*
 * Builds the icons for the kinds of items in a list as SVG strings, each turned into a component
 * by withIcon. Audio files are drawn as bars, albums as records, and stems as outlines in one
 * grey. The mastered variants reuse the drawing of the plain ones in the secondary colours.
 */
import { outlined, palette, withIcon } from '#/designsystem';
import { BassGuitar, Drum, Microphone, MirroredWaveform, SparklingPage } from './shapes';

const { neutral, secondary } = palette;

/**
 * Full heights on the 36 grid; the tallest, 30, leaves 3 free above and below.
 */
const BarHeights = [10, 20, 30, 16, 8];

const bars = (color: string, scale = 1) =>
  BarHeights.map((fullHeight, index) => {
    // No bar gets shorter than its width of 4, which leaves room for the rounded ends. At a scale
    // of 0.5 the heights become 5, 10, 15, 8 and 4.
    const height = Math.max(fullHeight * scale, 4);
    // Bars start 6.5 apart from x 3, so the last one spans 29 to 33 and the margins are equal.
    // Each is centred on y 18: a height of 30 runs from 3 to 33.
    return `<rect x="${3 + index * 6.5}" y="${18 - height / 2}" width="4" height="${height}" rx="2" fill="${color}"/>`;
  }).join('');

const fileDrawing = (shapes: string) => `<svg viewBox="0 0 36 36">${shapes}</svg>`;

export const AudioFile = withIcon(fileDrawing(bars(neutral[500])), 'AudioFile');

/**
 * The half-height bars come second because SVG paints in order, and the full ones would cover
 * them.
 */
export const AudioFileMastered = withIcon(
  fileDrawing(bars(secondary[500]) + bars(secondary[300], 0.5)),
  'AudioFileMastered',
);

/**
 * The shapes inherit the stroke from the group, which is why they carry no colour of their own.
 */
const inGrey = (shapes: string) => outlined(`<g stroke="${neutral[500]}">${shapes}</g>`);

export const StemDrumFile = withIcon(inGrey(Drum), 'StemDrumFile');
export const StemBassFile = withIcon(inGrey(BassGuitar), 'StemBassFile');
export const StemOtherFile = withIcon(inGrey(MirroredWaveform), 'StemOtherFile');
export const StemVocalFile = withIcon(inGrey(Microphone), 'StemVocalFile');
export const FileAiOutlined = withIcon(inGrey(SparklingPage), 'FileAiOutlined');

export const StemInstrumentalFile = withIcon(
  inGrey(
    '<path d="M9 18V5.5L20 3v13M9 9.5L20 7"/><circle cx="6.25" cy="18" r="2.75"/><circle cx="17.25" cy="16" r="2.75"/>',
  ),
  'StemInstrumentalFile',
);

// Rings are wide strokes, which leaves the hole open to whatever lies behind the row.
const record = (disc: string, shade: string) =>
  `<svg viewBox="0 0 36 36" fill="none"><circle cx="18" cy="18" r="9" stroke="${disc}" stroke-width="14"/><g stroke="${shade}"><path d="M21.08 9.54a9 9 0 0 1 5.38 5.38M14.92 26.46a9 9 0 0 1-5.38-5.38" stroke-width="14"/><circle cx="18" cy="18" r="4" stroke-width="4"/></g></svg>`;

/**
 * In the record, a radius of 9 with a stroke of 14 covers 2 to 16 from the centre. The inner ring,
 * 4 with a stroke of 4, covers 2 to 6, so both leave the same hole.
 */
export const Album = withIcon(record(neutral[500], neutral[700]), 'Album');
export const AlbumMastered = withIcon(record(secondary[300], secondary[500]), 'AlbumMastered');

export const Folder = withIcon(
  `<svg viewBox="0 0 36 36"><path fill="${neutral[700]}" d="M2 8a3 3 0 0 1 3-3h7.8a3 3 0 0 1 2.1.9L17 8h12a3 3 0 0 1 3 3v5H2z"/><rect x="2" y="11" width="32" height="20" rx="3" fill="${neutral[500]}"/></svg>`,
  'Folder',
);
