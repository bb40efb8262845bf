export const SampleRate = 44_100;

const TableLength = 2048;
const Turn = 2 * Math.PI;

type Voice = {
  /** The strength of each harmonic. */
  harmonics: number[];
  attack: number;
  release: number;
  /** Seconds in which a held note falls to about a third. */
  decay: number;
  /** As a share of the pitch. It sets in slowly, as a singer's does. */
  vibrato?: number;
};

function tonal({ harmonics, attack, release, decay, vibrato = 0 }: Voice) {
  const cycle = Float32Array.from({ length: TableLength }, (_, at) =>
    harmonics.reduce(
      (sum, level, index) => sum + level * Math.sin((Turn * (index + 1) * at) / TableLength),
      0,
    ),
  );
  return (hertz: number, seconds: number) => {
    let phase = 0;
    return render(seconds + release, (time) => {
      const bend = vibrato && vibrato * Math.min(time * 2, 1) * Math.sin(Turn * 5.5 * time);
      phase = (phase + (hertz * (1 + bend)) / SampleRate) % 1;
      const level = Math.min(time / attack, 1, (seconds + release - time) / release);
      return level * Math.exp(-time / decay) * cycle[Math.floor(phase * TableLength)]!;
    });
  };
}

/** `strike` gets white noise, and the same noise without its lows. */
const percussive = (seconds: number, strike: (time: number, noise: number, hiss: number) => number) => () => {
  let seed = 1;
  let last = 0;
  return render(seconds, (time) => {
    seed = (seed * 48_271) % 0x7fffffff;
    const noise = seed / 0x40000000 - 1;
    const hiss = (noise - last) / 2;
    last = noise;
    return strike(time, noise, hiss) * Math.min(time / 0.001, 1 - time / seconds);
  });
};

function render(seconds: number, sampleAt: (time: number) => number) {
  const samples = new Float32Array(Math.round(seconds * SampleRate));
  for (let at = 0; at < samples.length; at++) samples[at] = sampleAt(at / SampleRate);
  return samples;
}

const fall = (time: number, seconds: number) => Math.exp(-time / seconds);

/** Each gives the samples of one note. Drums know neither pitch nor length. */
export const instruments = {
  singer: tonal({
    harmonics: [1, 0.5, 0.14, 0.06, 0.12, 0.05],
    attack: 0.05,
    release: 0.12,
    decay: 2.5,
    vibrato: 0.012,
  }),
  bass: tonal({ harmonics: [1, 0.55, 0.35, 0.2, 0.12, 0.06], attack: 0.006, release: 0.04, decay: 0.6 }),
  pad: tonal({ harmonics: [1, 0.3, 0.18, 0.08, 0.04], attack: 0.25, release: 0.4, decay: 3 }),
  pluck: tonal({ harmonics: [1, 0.1, 0.3, 0, 0.1], attack: 0.004, release: 0.15, decay: 0.16 }),
  kick: percussive(0.25, (time) => Math.sin(Turn * (50 * time - 2.2 * fall(time, 0.022))) * fall(time, 0.1)),
  snare: percussive(0.25, (time, noise) => (noise + 0.5 * Math.sin(Turn * 185 * time)) * fall(time, 0.06)),
  hat: percussive(0.1, (time, _, hiss) => hiss * fall(time, 0.025)),
  crash: percussive(1.4, (time, _, hiss) => hiss * fall(time, 0.5)),
} satisfies Record<string, (hertz: number, seconds: number) => Float32Array>;

export type Instrument = keyof typeof instruments;
