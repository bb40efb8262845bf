import { log } from '#/foundation/logging';
import { isNetworkFailure } from './isNetworkFailure';

/** Errors go on to the crash reporter, and a lost connection is nothing that we could mend. */
export const logErrorOrWarnIfNetworkIssue = (
  message: string,
  eventId: number,
  error?: unknown,
  extraInfos?: Record<string, unknown>,
) => log[isNetworkFailure(error) ? 'warn' : 'error'](message, eventId, error, extraInfos);
