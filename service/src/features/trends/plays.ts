/*
 * Makes up play and download figures from a release's own data instead of reading stored counts.
 * `countOn` gives the figure for one release, measure and day, `historyOf` groups those days into
 * the points of a chart, and `totalOf` and `trendOf` add the points up. Days travel through the
 * code as whole numbers counted from 1970 in UTC, and become dates again just in the answer of
 * `historyOf`.
 */
import { noise } from '../../kit/noise';
import { DayMs } from '../../kit/time';
import type { TrendsTimePeriod } from '../../schema.generated';
import type { Release } from '../releases/release';

/** For each stream. Every figure of every screen is a sum over `countOn`, so that they all add up. */
const Rates = {
  Streams: 1,
  Downloads: 0.09,
  views: 6,
  creations: 0.02,
  likes: 0.7,
  shares: 0.06,
  favorites: 0.11,
};
export type Measure = keyof typeof Rates;

const Periods: Record<TrendsTimePeriod, [points: number, daysPerPoint: number]> = {
  Day: [1, 1],
  Week: [8, 1],
  Month: [31, 1],
  Quarter: [13, 7],
  Year: [13, 28],
  AllTime: [13, 280],
};

/** From Thursday, the weekday of day 0. */
const WeekdayShares = [1, 1.22, 1.14, 0.92, 0.85, 0.9, 0.97];

const dayOf = (time: number) => Math.floor(time / DayMs);

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

function countOn(release: Release, measure: Measure, day: number) {
  const { upc, releaseDate, state, lastUpdateTime, popularity } = release;
  // A release without a date gets age -1, and so counts nothing. One that isn't `Released` keeps
  // its figures up to the day of its last update.
  const age = releaseDate ? day - dayOf(Date.parse(releaseDate)) : -1;
  if (age < 0 || (state !== 'Released' && day > dayOf(Date.parse(lastUpdateTime)))) return 0;
  // The launch boost fades with age: 2.4 on the first day, about 1.5 after 12 days, and close to 1
  // later.
  const launch = 1 + 1.4 * Math.exp(-age / 12);
  const season = 1 + 0.35 * Math.sin(day / (14 + noise(upc) * 30) + noise(upc + measure) * 2);
  const chance = 0.85 + 0.3 * noise(`${upc}:${measure}:${day}`);
  return Math.round(popularity * Rates[measure] * launch * season * WeekdayShares[day % 7]! * chance);
}

/** A period ends yesterday, since the stores report a day when it is over. */
export function historyOf(release: Release, measure: Measure, period: TrendsTimePeriod, periodsAgo = 0) {
  const [points, daysPerPoint] = Periods[period];
  // For a week, `start` is 8 days ago and the last day is yesterday. With `periodsAgo` 1 it is 16
  // days ago, so the two periods touch without sharing a day.
  const start = dayOf(Date.now()) - (periodsAgo + 1) * points * daysPerPoint;
  return Array.from({ length: points }, (_, point) => {
    // A point bears the date of its first day: the last point of a quarter starts 7 days ago and
    // runs to yesterday.
    const first = start + point * daysPerPoint;
    const days = Array.from({ length: daysPerPoint }, (__, day) => countOn(release, measure, first + day));
    const [year, month, day] = new Date(first * DayMs).toISOString().slice(0, 10).split('-');
    return { date: `${month}-${day}-${year}`, count: sum(days) };
  });
}

export const totalOf = (releases: Release[], measure: Measure, period: TrendsTimePeriod, periodsAgo = 0) =>
  sum(
    releases.flatMap((release) => historyOf(release, measure, period, periodsAgo).map(({ count }) => count)),
  );

export function trendOf(releases: Release[], measure: Measure, period: TrendsTimePeriod) {
  const count = totalOf(releases, measure, period);
  const before = totalOf(releases, measure, period, 1);
  // In percent with one decimal: 1234 after 1000 gives 23.4. Without earlier plays there is
  // nothing to divide by, so the change stays undefined.
  return { count, change: before ? Math.round(((count - before) / before) * 1000) / 10 : undefined };
}

/** The first track is the single, and gets what rounding leaves over. */
export function shareAmongTracks({ tracks }: Release, total: number) {
  const weights = tracks.map(({ trackId }, index) => (0.6 + noise(trackId) * 0.4) / (index + 1));
  // Rounding down keeps the others from exceeding the total. With weights 0.8 and 0.4, a total of
  // 100 gives the second track 33 and the first 67.
  const others = weights.slice(1).map((weight) => Math.floor((total * weight) / sum(weights)));
  return [total - sum(others), ...others];
}
