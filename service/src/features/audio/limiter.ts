import { framesOf, withEffect, type Block, type Sound } from './sound';

const Ceiling = 0.97;
const ReleaseSeconds = 0.06;

const { abs } = Math;

/** Fills `gains` for one block, and gives the peak that the next block starts from. */
function followPeaks(block: Block, gains: Float32Array, drive: number, release: number, lastPeak: number) {
  let peak = lastPeak;
  for (let at = 0; at < gains.length; at++) {
    peak = peak * release + 1e-20;
    for (let channel = 0; channel < block.length; channel++) {
      const level = abs(block[channel]![at]!) * drive;
      if (level > peak) peak = level;
    }
    gains[at] = peak > Ceiling ? (drive * Ceiling) / peak : drive;
  }
  return peak;
}

function scaled(samples: Float32Array, gains: Float32Array) {
  const result = samples.slice();
  for (let at = 0; at < result.length; at++) result[at]! *= gains[at]!;
  return result;
}

/** Amplifies without ever clipping. It doesn't look ahead, so the result stays in step with its source. */
export const limited = (sound: Sound, drive: number) =>
  withEffect(sound, () => {
    const release = Math.exp(-1 / (ReleaseSeconds * sound.sampleRate));
    let peak = 0;
    return (block) => {
      const gains = new Float32Array(framesOf(block));
      peak = followPeaks(block, gains, drive, release, peak);
      return block.map((samples) => scaled(samples, gains));
    };
  });
