import { framesOf, withEffect, type Block, type Sound } from './sound';

const ReleaseSeconds = 0.06;

type Settings = { drive: number; ceiling: number; release: number };

const { abs } = Math;

/** Fills `gains` for one block, and gives the peak that the next block starts from. */
function followPeaks(
  block: Block,
  gains: Float32Array,
  { drive, ceiling, release }: Settings,
  lastPeak: number,
) {
  let peak = lastPeak;
  for (let at = 0; at < gains.length; at++) {
    peak = peak * release + 1e-20;
    for (let channel = 0; channel < block.length; channel++) {
      const level = abs(block[channel]![at]!) * drive;
      if (level > peak) peak = level;
    }
    gains[at] = peak > ceiling ? (drive * ceiling) / peak : drive;
  }
  return peak;
}

function scaled(samples: Float32Array, gains: Float32Array) {
  const result = samples.slice();
  for (let at = 0; at < result.length; at++) result[at]! *= gains[at]!;
  return result;
}

/** Amplifies without ever clipping. It doesn't look ahead, so the result stays in step with its source. */
export const limited = (sound: Sound, drive: number, ceiling = 0.97) =>
  withEffect(sound, () => {
    const release = Math.exp(-1 / (ReleaseSeconds * sound.sampleRate));
    let peak = 0;
    return (block) => {
      const gains = new Float32Array(framesOf(block));
      peak = followPeaks(block, gains, { drive, ceiling, release }, peak);
      return block.map((samples) => scaled(samples, gains));
    };
  });
