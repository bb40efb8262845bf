/*
 * Recognises errors among arbitrary values and adjusts the level at which they are logged. Known
 * internal errors are lowered to DEBUG, and errors from scripts foreign to the application are
 * told by their stack.
 */
import { InternalErrorEnum, ResponseError } from '@tavro/models/errors';
import { LogLevel } from './levels';

/** Scripts that others put into a page: the support chat, a delivery network, browser extensions. */
const ForeignScriptMarkers = [
  'widget.support-chat.example/snippet.js',
  'cdn.delivery.example',
  'translate.googleapis.com',
  'grammarly.com',
  'lastpass.com',
  '1password.com',
  'joinhoney.com',
  'metamask.io',
  'adguard.com',
  'kaspersky-labs.com',
];

export function isError(value: unknown): value is Error {
  if (typeof value !== 'object' || value === null) return false;
  // An error from another JavaScript realm fails `instanceof`, so its type tag is tried next, and
  // finally a plain object with a text `name` and `message` is accepted.
  if (value instanceof Error || /Error|Exception/.test(Object.prototype.toString.call(value))) return true;
  const { name, message } = value as Partial<Error>;
  return typeof name === 'string' && typeof message === 'string';
}

export const getError = (value: unknown) =>
  isError(value) || value instanceof ResponseError ? value : undefined;

export const isForeignError = (error: unknown) =>
  isError(error) &&
  ForeignScriptMarkers.some((marker) => typeof error.stack === 'string' && error.stack.includes(marker));

/**
 * A numeric `status` that is a key of `InternalErrorEnum` gives DEBUG whatever the given level,
 * even FATAL. Without an error the level stays.
 */
export function getLogLevelForError(error: object | undefined, level: LogLevel) {
  const status = (error as { status?: unknown } | undefined)?.status;
  return typeof status === 'number' && status in InternalErrorEnum ? LogLevel.DEBUG : level;
}

/**
 * The third argument is where a call with a message and an event id puts its error.
 */
export const getRealLogLevel = (args: unknown[], level: LogLevel) =>
  getLogLevelForError(getError(args[2]), level);
