/*
 * Cuts the loudest stretch out of a mix, then stores it as it is and once more for each
 * combination of style and intensity. All versions come from the same excerpt in memory, so they
 * cover the same moment of the song. Each master also gets the factor that brings its playback
 * down to the volume of the original.
 */
import { atListeningRate } from '../../audio/filters';
import { levelOf, measure } from '../../audio/measure';
import { excerpt, inMemory, type Sound } from '../../audio/sound';
import { soundOf, storeSound, type Workshop } from '../library/audioFiles';
import type { Audio, AudioItem, Samples } from '../library/items';
import { waveformOf } from '../library/present';
import { Intensities, Styles, applyRecipe, requireMasterable } from './engine';

const SampleSeconds = 30;

/** Mastering shows most in the loudest part. */
function startOfLoudestPart(audio: Audio) {
  const waveform = waveformOf(audio);
  const sliceSeconds = audio.duration / waveform.length;
  // The number of waveform slices that fill the sample. A mix of 300 seconds with 600 slices has
  // 0.5 seconds a slice, so the window is 60 wide. A mix shorter than the sample gets a window of
  // its full length.
  const width = Math.min(waveform.length, Math.ceil(SampleSeconds / sliceSeconds));
  // The first slice call only supplies one entry for each possible start, 541 in that example; its
  // values are ignored. A short mix has the single start 0.
  const levels = waveform.slice(width - 1).map((_, start) => levelOf(waveform.slice(start, start + width)));
  // When several windows are equally loud, indexOf picks the earliest.
  return levels.indexOf(Math.max(...levels)) * sliceSeconds;
}

export const loudestPartOf = async (workshop: Workshop, audio: Audio) =>
  inMemory(
    atListeningRate(excerpt(await soundOf(workshop, audio), startOfLoudestPart(audio), SampleSeconds)),
  );

async function storeSample(workshop: Workshop, name: string, source: Sound) {
  // Held in memory because it is read twice, for storing and for measuring; a filtered source need
  // not be worked out again.
  const sound = await inMemory(source);
  return { key: await storeSound(workshop, name, sound), waveform: (await measure(sound)).waveform };
}

/** All ten are WAV files of the same length, so that they play in step to the sample. */
export async function renderSamples(workshop: Workshop, { id, audio }: AudioItem): Promise<Samples> {
  // Comes first, so that an unsuitable mix is refused before its sound is loaded.
  requireMasterable(audio);
  const loudestPart = await loudestPartOf(workshop, audio);
  const original = await storeSample(workshop, `${id}.Original`, loudestPart);
  const masters: Samples['masters'] = [];
  for (const recipe of Styles.flatMap((style) => Intensities.map((intensity) => ({ style, intensity })))) {
    const name = `${id}.${recipe.style}_${recipe.intensity}`;
    const sample = await storeSample(
      workshop,
      name,
      await applyRecipe(loudestPart, { mix: audio, loudestPart }, recipe),
    );
    // Levels of 0.1 for the original and 0.25 for the master give 0.4. The cap at 1 means that a
    // master quieter than the original is not turned up.
    masters.push({
      ...recipe,
      ...sample,
      volumeRatio: Math.min(1, levelOf(original.waveform) / levelOf(sample.waveform)),
    });
  }
  return { original, masters };
}
