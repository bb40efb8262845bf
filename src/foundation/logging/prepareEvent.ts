/*
 * Turns the loose arguments of a logging call into one event. The types of the first two arguments
 * decide its shape: a text and a number make a structured event with an id, and anything else is
 * described by its second argument, which is accepted only below WARN. Calls that don't fit become
 * a FATAL event instead of throwing. Secrets are masked last, over the finished event.
 */
import { ResponseError } from '@tavro/models/errors';
import { maskSecrets } from '#/foundation/secrets';
import { CommonEventIds } from './CommonEventIds';
import { isError, isForeignError } from './errors';
import { LogLevel, reaches } from './levels';

export type LogEvent = {
  level: LogLevel;
  className?: string;
  message: string;
  eventId?: number;
  error?: unknown;
  extraInfos?: unknown;
  /** These two only without an event id. */
  params?: unknown[];
  context?: unknown;
};

export const isStructuredEvent = (event: LogEvent) => event.eventId !== undefined;

const toJson = (value: unknown) => JSON.stringify(maskSecrets(value));

export const wrongCall = (
  className: string | undefined,
  extraInfos: object,
  message = "$log can't be called with those arguments",
): LogEvent => ({
  level: LogLevel.FATAL,
  className,
  message,
  eventId: CommonEventIds.UnstructuredError,
  extraInfos,
});

function structuredEvent(head: LogEvent, givenError: unknown, extraInfos: unknown): LogEvent {
  // A text is wrapped in an `Error`, and null counts as no error.
  const error = typeof givenError === 'string' ? new Error(givenError) : (givenError ?? undefined);
  // What remains here is a primitive such as 42 or true. The event about the wrong call replaces
  // the original one, whose message and id are not kept.
  if (error !== undefined && typeof error !== 'object') {
    return wrongCall(head.className, { error }, `$log can't be called with invalid "error" parameter`);
  }
  // An unhandled error from a foreign script drops from FATAL to WARN, which also keeps it below
  // the level at which `Log` reports crashes. The extra information is not carried over.
  if (
    head.level === LogLevel.FATAL &&
    head.eventId === CommonEventIds.UnhandledError &&
    isForeignError(error)
  ) {
    const eventId = CommonEventIds.BrowserExtensionsUnhandledError;
    return { ...head, level: LogLevel.WARN, message: 'Browser extensions unhandled error', eventId, error };
  }
  // An object that isn't an error is wrapped: `{ a: 1 }` becomes an error whose `message` is the
  // text `{"a":1}`.
  return {
    ...head,
    error: error && (isError(error) ? error : { message: toJson(error) }),
    extraInfos: extraInfos ?? undefined,
  };
}

function describeValue(value: unknown) {
  if (value === undefined || value === null) return {};
  if (Array.isArray(value)) return { params: value };
  // Must come before the general case, which would turn the response error into JSON text under
  // `context`.
  if (value instanceof ResponseError) return { error: value };
  return { context: typeof value === 'object' ? toJson(value) : value };
}

function sortArguments(level: LogLevel, args: unknown[], className?: string): LogEvent {
  const [message, second, third, fourth] = args;
  // The meaning of the third argument depends on the level: from WARN on it is the error and the
  // fourth holds the extra information; below WARN it is the extra information itself.
  const takesError = reaches(level, LogLevel.WARN);
  if (typeof message === 'string' && typeof second === 'number') {
    const head = { level, className, message, eventId: second };
    return takesError ? structuredEvent(head, third, fourth) : structuredEvent(head, undefined, third);
  }
  // From WARN on an event id is required, so `('WARN', ['m'])` ends up as a FATAL event that
  // carries its arguments as JSON.
  if (takesError) return wrongCall(className, { eventArgs: toJson(args) });
  return { ...describeValue(second), level, className, message: message as string };
}

/** The event of a logging call: plain data without secrets, so that no sink has to think of either. */
export const prepareEvent = (level: LogLevel, args: unknown[], className?: string) =>
  maskSecrets(sortArguments(level, args, className)) as LogEvent;
