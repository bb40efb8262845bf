import type { MasteringIntensity, MasteringStyle } from '../../schema.generated';
import { bell, filtered, highShelf, lowShelf } from '../audio/filters';
import { limited } from '../audio/limiter';
import { levelOf } from '../audio/measure';
import { fromDecibels, type Sound } from '../audio/sound';
import type { Audio, Corrections, Recipe } from '../library/items';
import { waveformOf } from '../library/present';
import { JobFailure } from '../pending/jobs';

export const EngineVersion = '1.0';

export const Styles = ['PS1', 'PS2', 'PS3'] as const;
export const Intensities = ['Low', 'Medium', 'High'] as const;

export const NoCorrections: Corrections = { loudness: 0, lows: 0, mids: 0, highs: 0 };

/** Warm, balanced and open, in decibels. */
const Colours: Partial<Record<MasteringStyle, { lows: number; highs: number }>> = {
  PS1: { lows: 3, highs: -5 },
  PS2: { lows: 1, highs: 1 },
  PS3: { lows: -3, highs: 5 },
};

/** The mean level aimed at, and the gain that even a mix louder than that gets; both in decibels. */
const Loudnesses: Partial<Record<MasteringIntensity, { target: number; leastGain: number }>> = {
  Low: { target: -17, leastGain: 2 },
  Medium: { target: -14, leastGain: 4 },
  High: { target: -11, leastGain: 6 },
};

export const isKnownRecipe = ({ style, intensity }: Recipe) => style in Colours && intensity in Loudnesses;

/** A revision is a recipe of its own. */
export const isSameRecipe = (a: Recipe, b: Recipe) =>
  a.style === b.style && a.intensity === b.intensity && !a.corrections && !b.corrections;

const mixLevel = (audio: Audio) => levelOf(waveformOf(audio));

export const isTooLoud = (audio: Audio) => mixLevel(audio) > fromDecibels(-11);

export function requireMasterable(audio: Audio) {
  const { duration, channels, sampleRate, bitDepth = 16 } = audio;
  const objections = [
    ['InvalidAudioFormat', waveformOf(audio).length === 0],
    ['FileTooShort', duration < 5],
    ['ChannelLayoutNotSupported', channels > 2],
    ['SampleRateTooLow', sampleRate < 44_100],
    ['SampleRateTooHigh', sampleRate > 192_000],
    ['BitDepthTooLow', bitDepth < 16],
    ['BitDepthTooHigh', bitDepth > 32],
    ['SongTooQuiet', mixLevel(audio) < fromDecibels(-55)],
  ] as const;
  const [code] = objections.find(([, holds]) => holds) ?? [];
  if (code) throw new JobFailure(code);
}

/** `sound` is the mix or a part of it. The gain follows from the whole mix, so a sample sounds like its master. */
export function applyRecipe(
  sound: Sound,
  mix: Audio,
  { style, intensity, corrections = NoCorrections }: Recipe,
) {
  const { lows, highs } = Colours[style]!;
  const { target, leastGain } = Loudnesses[intensity]!;
  const coloured = filtered(sound, [
    lowShelf(220, lows + corrections.lows),
    ...(corrections.mids ? [bell(700, corrections.mids)] : []),
    highShelf(3800, highs + corrections.highs),
  ]);
  const drive = Math.max(fromDecibels(target) / mixLevel(mix), fromDecibels(leastGain));
  return limited(coloured, drive * fromDecibels(corrections.loudness));
}
