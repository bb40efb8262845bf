import type { MasteringIntensity, MasteringStyle } from '../../schema.generated';
import { bell, filtered, highShelf, lowShelf } from '../../audio/filters';
import { limited } from '../../audio/limiter';
import { levelOf, measure } from '../../audio/measure';
import { fromDecibels, type Sound } from '../../audio/sound';
import type { Audio, Corrections, Recipe } from '../library/items';
import { waveformOf } from '../library/present';
import { JobFailure } from '../pending/jobs';

export const EngineVersion = '1.0';

export const Styles = ['PS1', 'PS2', 'PS3'] as const;
export const Intensities = ['Low', 'Medium', 'High'] as const;

export const NoCorrections: Corrections = { loudness: 0, lows: 0, mids: 0, highs: 0 };

const LowsHertz = 220;
const HighsHertz = 3800;

/** Warm, balanced and open, in decibels. */
const Colours: Partial<Record<MasteringStyle, { lows: number; highs: number }>> = {
  PS1: { lows: 3, highs: -5 },
  PS2: { lows: 1, highs: 1 },
  PS3: { lows: -3, highs: 5 },
};

/**
 * The mean level aimed at, the gain that even a mix louder than that gets, and the highest peak, which keeps the
 * three apart where a loud mix drives them all into the limiter; in decibels.
 */
const Loudnesses: Partial<Record<MasteringIntensity, Record<'target' | 'leastGain' | 'ceiling', number>>> = {
  Low: { target: -17, leastGain: 2, ceiling: -2.7 },
  Medium: { target: -14, leastGain: 4, ceiling: -1.5 },
  High: { target: -11, leastGain: 6, ceiling: -0.3 },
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

const levelOfSound = async (sound: Sound) => levelOf((await measure(sound)).waveform);

/**
 * `sound` is the mix or its loudest part. The gain follows from the whole mix and from what the style does to that
 * part, so a sample sounds like its master, and a style changes the colour but not the level.
 */
export async function applyRecipe(
  sound: Sound,
  { mix, loudestPart }: { mix: Audio; loudestPart: Sound },
  { style, intensity, corrections = NoCorrections }: Recipe,
) {
  const { lows, highs } = Colours[style]!;
  const { target, leastGain, ceiling } = Loudnesses[intensity]!;
  const styled = filtered(loudestPart, [lowShelf(LowsHertz, lows), highShelf(HighsHertz, highs)]);
  const makeUp = (await levelOfSound(loudestPart)) / (await levelOfSound(styled));
  const filters = [
    lowShelf(LowsHertz, lows + corrections.lows),
    ...(corrections.mids ? [bell(700, corrections.mids)] : []),
    highShelf(HighsHertz, highs + corrections.highs),
  ];
  const drive = Math.max(fromDecibels(target) / mixLevel(mix), fromDecibels(leastGain));
  return limited(
    filtered(sound, filters),
    makeUp * drive * fromDecibels(corrections.loudness),
    fromDecibels(ceiling),
  );
}
