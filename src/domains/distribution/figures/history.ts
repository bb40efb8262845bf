/*
 * Supplies zero-filled series for when there is no history, and turns a point's date into display
 * text. The filler points have empty dates, which format to empty text.
 */
import { formatDate } from '#/foundation/text';
import type { TrendsTimePeriod } from '#/identity/schema.generated';

export type TrendPoint = { count: number; date: string };
export type History = { streams: readonly TrendPoint[]; downloads: readonly TrendPoint[] };

/**
 * Periods not listed, such as Quarter and Year, get 13 points.
 */
const PointCounts: Partial<Record<TrendsTimePeriod, number>> = { Week: 8, Month: 31 };

export const getEmptyHistoryData = (period: TrendsTimePeriod): TrendPoint[] =>
  Array.from({ length: PointCounts[period] ?? 13 }, () => ({ count: 0, date: '' }));

/** A point's date comes as MM-DD-YYYY. Any other gives the empty text. */
export function formatPointDate(date: string, pattern: string) {
  const [, month, day, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(date) ?? [];
  return year ? formatDate(`${year}-${month}-${day}`, pattern) : '';
}
