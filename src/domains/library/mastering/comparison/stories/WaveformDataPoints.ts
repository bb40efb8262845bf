import { levelAt } from '#/devtools/storyKit';

/** The original's level and the quieter master's, where they are fixed: the start, the peaks and the end. */
const Marks: Record<number, [number, number]> = {
  0: [0.122, 0.1384],
  1: [0.0909, 0.1024],
  2: [0.0789, 0.0866],
  85: [0.1348, 0.1372],
  157: [0.0224, 0.0269],
  158: [0.026, 0.0319],
  159: [0.026, 0.0319],
};

const levels = Array.from({ length: 160 }, (_, index): [number, number] => {
  const original = 0.035 + 0.085 * levelAt(index);
  return Marks[index] ?? [original, original * 1.12];
});

export const WaveformDataPoints = {
  'sample-original': levels.map(([original]) => original),
  'sample-master-0': levels.map(([, master]) => master),
  'sample-master-1': levels.map(([, master]) => (master * 10) / 7),
};
