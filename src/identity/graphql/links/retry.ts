import { RetryLink } from '@apollo/client/link/retry';
import { EventIds, log } from '#/core/logging';

const FirstWaitMs = 300;
const LongestWaitMs = 10_000;

/** Spread out, so that phones that lost the backend together don't all come back together. */
export const waitBeforeRetry = (earlierRetries: number) =>
  Math.min(LongestWaitMs, FirstWaitMs * 2 ** earlierRetries * (1 + Math.random() / 2));

export const createRetryLink = () =>
  new RetryLink({
    delay: (attempts) => waitBeforeRetry(attempts - 1),
    attempts: {
      max: 5,
      retryIf(error) {
        log.warn('Network request failed', EventIds.NetworkRequestFailed, error);
        return true;
      },
    },
  });
