/*
 * Builds the flat record that is sent to the remote log, in two steps. The first merges the
 * defaults, the event and the filtered error and extra information, without a time, so that equal
 * events give equal records. The second adds what belongs to a single request.
 */
import { filterErrorFields, filterUnallowedExtraInfosFields } from '../fieldFilters';
import type { LogEvent } from '../prepareEvent';

export type UserInfos = {
  os: { name?: string; version?: string };
  device: { vendor?: string; model?: string; type?: string };
};

export type DefaultProperties = Record<
  'serviceKey' | 'deploymentKind' | 'version' | 'application',
  string
> & {
  userInfos?: UserInfos;
};

export type AdditionalFields = { url?: string; userId?: string; anonymousId?: string };

export type LogglyRecord = Record<string, unknown>;

/**
 * The filtered fields stand beside the whole error as text. Without an error neither field is
 * added.
 */
export const describeError = (error: unknown) =>
  error
    ? { error: filterErrorFields(error), errorRaw: typeof error === 'string' ? error : JSON.stringify(error) }
    : {};

function describeExtraInfos(extraInfos: unknown) {
  if (extraInfos === undefined || extraInfos === null) return {};
  // These two are lifted to the top level, where a `userId` replaces the one the logger added. An
  // empty one is skipped, so it can't erase the logger's.
  const { userId, correlationId } = extraInfos as Record<string, unknown>;
  return {
    extraInfos: filterUnallowedExtraInfosFields(extraInfos),
    extraInfosRaw: JSON.stringify(extraInfos),
    ...(userId ? { userId } : {}),
    ...(correlationId ? { correlationId } : {}),
  };
}

/** The record without its time. A field that is written again keeps the place where it first stood. */
export const prepareLogglyEvent = (
  event: LogEvent & AdditionalFields,
  defaults: DefaultProperties,
): LogglyRecord => ({
  ...defaults,
  ...event,
  ...describeError(event.error),
  ...describeExtraInfos(event.extraInfos),
});

/**
 * Makes a copy, because the caller keeps the record to compare and send again. The count replaces
 * the zero at the front, and the time comes last.
 */
export const finalizeLogglyEvent = (record: LogglyRecord, count: number): LogglyRecord => ({
  ...record,
  consecutiveOccurrences: count,
  timestamp: new Date().toISOString(),
});
