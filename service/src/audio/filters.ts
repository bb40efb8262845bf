import { fromDecibels, withEffect, type Sound } from './sound';

/** Numerator and denominator of a filter of the second order. */
type Coefficients = [b0: number, b1: number, b2: number, a0: number, a1: number, a2: number];
export type Filter = (sampleRate: number) => Coefficients;

const design =
  (shape: (cos: number, alpha: number, gain: number) => Coefficients) =>
  (hertz: number, decibels = 0): Filter =>
  (sampleRate) => {
    const angle = 2 * Math.PI * Math.min(hertz / sampleRate, 0.45);
    return shape(Math.cos(angle), Math.sin(angle) * Math.SQRT1_2, fromDecibels(decibels / 2));
  };

export const lowPass = design((cos, alpha) => [
  (1 - cos) / 2,
  1 - cos,
  (1 - cos) / 2,
  1 + alpha,
  -2 * cos,
  1 - alpha,
]);

export const highPass = design((cos, alpha) => [
  (1 + cos) / 2,
  -1 - cos,
  (1 + cos) / 2,
  1 + alpha,
  -2 * cos,
  1 - alpha,
]);

export const bell = design((cos, alpha, gain) => [
  1 + alpha * gain,
  -2 * cos,
  1 - alpha * gain,
  1 + alpha / gain,
  -2 * cos,
  1 - alpha / gain,
]);

/** The high shelf is the low one mirrored around a quarter of the sample rate. */
const shelf = (side: 1 | -1) =>
  design((unmirrored, alpha, gain) => {
    const [cos, slope] = [side * unmirrored, 2 * Math.sqrt(gain) * alpha];
    const [sum, difference] = [gain + 1, gain - 1];
    return [
      gain * (sum - difference * cos + slope),
      side * 2 * gain * (difference - sum * cos),
      gain * (sum - difference * cos - slope),
      sum + difference * cos + slope,
      side * -2 * (difference + sum * cos),
      sum + difference * cos - slope,
    ];
  });

export const lowShelf = shelf(1);
export const highShelf = shelf(-1);

function createRunner(coefficients: Coefficients) {
  const [b0, b1, b2, , a1, a2] = coefficients.map((each) => each / coefficients[3]) as Coefficients;
  const memory = new Float64Array(2);
  return (samples: Float32Array) => {
    let [first, second] = [memory[0]!, memory[1]!];
    for (let at = 0; at < samples.length; at++) {
      // The tiny offset keeps a dying filter out of the slow range of very small numbers.
      const input = samples[at]! + 1e-20;
      const output = b0 * input + first;
      first = b1 * input - a1 * output + second;
      second = b2 * input - a2 * output;
      samples[at] = output;
    }
    memory.set([first, second]);
  };
}

export const filtered = (sound: Sound, filters: Filter[]) =>
  withEffect(sound, () => {
    const chains = Array.from({ length: sound.channels }, () =>
      filters.map((filter) => createRunner(filter(sound.sampleRate))),
    );
    return (block) =>
      block.map((samples, channel) => {
        const copy = samples.slice();
        chains[channel]?.forEach((run) => run(copy));
        return copy;
      });
  });

/** Brings a high sample rate down to 44.1 or 48 kHz by keeping every nth sample. */
export function atListeningRate(sound: Sound): Sound {
  const step = Math.floor(sound.sampleRate / 44_100);
  if (step < 2) return sound;
  const thinned = withEffect(filtered(sound, [lowPass(18_000), lowPass(18_000)]), () => {
    let position = 0;
    return (block) => {
      const start = position;
      position += block[0]!.length;
      return block.map((samples) => samples.filter((_, at) => (start + at) % step === 0));
    };
  });
  return { ...thinned, sampleRate: Math.round(sound.sampleRate / step) };
}
