import { framesOf, type Block, type Sound } from './sound';

const WaveformPoints = 120;
const MaxBins = 16_384;

export const roundLevel = (level: number) => Number(level.toFixed(4));

/** The level of the whole, given the levels of equal slices. */
export const levelOf = (waveform: number[]) =>
  Math.sqrt(waveform.reduce((sum, level) => sum + level * level, 0) / waveform.length);

function energyOf(block: Block, from: number, to: number) {
  let energy = 0;
  for (const samples of block) for (let at = from; at < to; at++) energy += samples[at]! * samples[at]!;
  return energy / block.length;
}

/** Sums up energy over time without knowing the length: when the bins run out, they grow twice as wide. */
class EnergyBins {
  frames = 0;
  private readonly bins = new Float64Array(MaxBins);
  private width = 8;

  add(block: Block) {
    for (let from = 0; from < framesOf(block);) {
      if (this.frames === MaxBins * this.width) this.widen();
      const to = Math.min(framesOf(block), from + this.width - (this.frames % this.width));
      this.bins[Math.floor(this.frames / this.width)]! += energyOf(block, from, to);
      this.frames += to - from;
      from = to;
    }
  }

  private widen() {
    for (let bin = 0; bin < MaxBins / 2; bin++)
      this.bins[bin] = this.bins[2 * bin]! + this.bins[2 * bin + 1]!;
    this.bins.fill(0, MaxBins / 2);
    this.width *= 2;
  }

  levels(count: number) {
    const used = Math.ceil(this.frames / this.width);
    return Array.from({ length: count }, (_, slice) => {
      const from = Math.floor((slice * used) / count);
      const to = Math.max(from + 1, Math.floor(((slice + 1) * used) / count));
      const energy = this.bins.subarray(from, to).reduce((sum, each) => sum + each, 0);
      return roundLevel(Math.sqrt(energy / ((to - from) * this.width)));
    });
  }
}

/** The length in seconds, and the mean level (RMS) of each slice. */
export async function measure(sound: Sound, points = WaveformPoints) {
  const energy = new EnergyBins();
  for await (const block of sound.blocks()) energy.add(block);
  return { duration: energy.frames / sound.sampleRate, waveform: energy.levels(points) };
}
