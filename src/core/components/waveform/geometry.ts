export type WaveformData = readonly number[];
export type DrawingConfig = { barWidth: number; barGap: number };

export const WaveFormDefaultDrawingConfig: DrawingConfig = { barWidth: 2, barGap: 2 };

/** Not `Math.max(...values)`: a long recording has more values than a call can take arguments. */
export const largestOf = (values: WaveformData = []) =>
  values.reduce((max, value) => (value > max ? value : max), 0);

/** Resamples to `count` values along a cosine curve. The curve stays level before a 0 and at the end. */
export function getInterpolatedDataPoints<Data extends WaveformData | undefined>(count: number, data: Data) {
  if (!data?.length) return data;
  const step = data.length / count;
  return Array.from({ length: count }, (_, index) => {
    const position = index * step;
    const before = Math.floor(position);
    const from = data[before] ?? 0;
    const to = data[before + 1] || from;
    const weight = (1 - Math.cos((position - before) * Math.PI)) / 2;
    return from * (1 - weight) + to * weight;
  });
}

/** The outline of all bars, each centred vertically and at least one point high. */
export function barsPath(
  values: WaveformData,
  max: number,
  height: number,
  { barWidth, barGap }: DrawingConfig,
) {
  return values
    .map((value, index) => {
      const barHeight = max > 0 ? Math.max(Math.round((value / max) * height) || 0, 1) : 1;
      const top = Math.round((height - barHeight) / 2);
      return `M${index * (barWidth + barGap)} ${top}h${barWidth}v${barHeight}h-${barWidth}z`;
    })
    .join('');
}

/** A bar counts as played from its first moment. */
export function playedBarCount(share: number, barCount: number) {
  'worklet';
  return Math.min(Math.max(Math.ceil(share * barCount) || 0, 0), barCount);
}

/** The first bar of a scrolled window, with its fraction. The window stops at the last bar. */
export function windowStart(seconds: number, barsPerSecond: number, visibleBars: number, barCount: number) {
  'worklet';
  return Math.min(seconds * barsPerSecond, Math.max(barCount - visibleBars, 0));
}
