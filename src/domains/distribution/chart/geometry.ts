import { getEmptyHistoryData, type History, type TrendPoint } from '../figures/history';
import { truncate } from '../figures/numbers';
import { timeFilterToTimePeriodMap, type TimeFilters } from '../figures/timeFilters';

export const PlotHeight = 300;
/** Room for the top value's label and dot. */
export const PlotTop = 16;
export const PlotBottom = PlotTop + PlotHeight;
export const ValueLabelsWidth = 50;
export const Sections = 6;

const EndRoom = 8;
const SpacingCuts: Record<TimeFilters, number> = { '1W': 9, '1M': 3, '3M': 6.2, '1Y': 6.2 };

export const getChartMaxValue = ({ downloads, streams }: History) => ({
  maxValue: [...streams, ...downloads].reduce((largest, { count }) => Math.max(largest, count), 0) * 1.05,
});

/** From the bottom up. */
export function getValueLabels(maxValue: number) {
  const step = maxValue / Sections;
  return Array.from({ length: Sections + 1 }, (_, index) =>
    step >= 1000
      ? truncate({ input: step * index, amountOfDigitsAfterDot: 1 })
      : String(Math.round(step * index)),
  );
}

type Scene = {
  data: History;
  timeFilter: TimeFilters;
  width: number;
  windowWidth: number;
  spacingValue?: number;
};

export type ChartGeometry = ReturnType<typeof getChartGeometry>;

export function getChartGeometry({ data, timeFilter, width, windowWidth, spacingValue }: Scene) {
  const emptyHistory = getEmptyHistoryData(timeFilterToTimePeriodMap[timeFilter]);
  const orEmpty = (series: readonly TrendPoint[]) => (series.length > 0 ? series : emptyHistory);
  const { maxValue } = getChartMaxValue(data);
  const isFlat = maxValue === 0;
  const streams = orEmpty(data.streams);
  const downloads = orEmpty(data.downloads);
  const count = Math.max(data.streams.length, data.downloads.length) || emptyHistory.length;

  const firstX = ValueLabelsWidth + (isFlat ? 0 : 14);
  const fitting = Math.max(width - firstX - EndRoom, 1) / Math.max(count - 1, 1);
  // The period's own spacing suits its usual number of points; for many more it would fall below zero.
  const usual = count === emptyHistory.length ? windowWidth / count - SpacingCuts[timeFilter] : 0;
  const spacing = spacingValue ?? (usual > 0 ? Math.min(usual, fitting) : fitting);

  return {
    streams: streams.slice(0, count),
    downloads: downloads.slice(0, count),
    width,
    maxValue,
    isFlat,
    spacing,
    xOf: (index: number) => firstX + index * spacing,
    yOf: (value: number) => PlotBottom - (isFlat ? 0 : (Math.max(value, 0) / maxValue) * PlotHeight),
    dateOf: (index: number) => downloads[index]?.date || streams[index]?.date || '',
    /** The positions of the points, thinned out where they lie closer together than `distance`. */
    indicesApart(distance: number) {
      const stride = Math.ceil(distance / spacing);
      return Array.from({ length: Math.ceil(count / stride) }, (_, index) => index * stride);
    },
  };
}

export function getLabelShift(index: number, dataLength: number) {
  if (index === dataLength - 1) return -120;
  return index <= dataLength / 2 - 3 ? 40 : -80;
}
