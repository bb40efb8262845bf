/*
 * Defines the periods a user can choose, the one chosen at first and what each is called in
 * requests to the service.
 */
import { TrendsTimePeriod } from '#/identity/schema.generated';

/** In the order of their buttons. */
export const TimeFilters = { OneWeek: '1W', OneMonth: '1M', ThreeMonth: '3M', OneYear: '1Y' } as const;
/**
 * The union '1W' | '1M' | '3M' | '1Y', under the constant's name so that one import brings both.
 */
export type TimeFilters = (typeof TimeFilters)[keyof typeof TimeFilters];

export const DefaultTimeFilter: TimeFilters = TimeFilters.OneMonth;

/**
 * `Record` makes the compiler demand an entry for each new filter.
 */
export const timeFilterToTimePeriodMap: Record<TimeFilters, TrendsTimePeriod> = {
  [TimeFilters.OneWeek]: TrendsTimePeriod.Week,
  [TimeFilters.OneMonth]: TrendsTimePeriod.Month,
  [TimeFilters.ThreeMonth]: TrendsTimePeriod.Quarter,
  [TimeFilters.OneYear]: TrendsTimePeriod.Year,
};

/** A year is not compared with the one before. */
export const changeShownFor = (timeFilter: TimeFilters, percentage: number | null | undefined) =>
  timeFilter === TimeFilters.OneYear ? undefined : percentage;
