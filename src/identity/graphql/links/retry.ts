import { ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { OperationTypeNode } from 'graphql';
import { throwError, timeout } from 'rxjs';
import { createGrowingWait } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';

const AnswerWithinMs = 30_000;

export const waitBeforeRetry = createGrowingWait(300, 10_000);

/** A connection that dies in a tunnel never fails by itself, and the same query asked again only joins it. */
const deadlineFor = (type: OperationTypeNode) =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== type) return forward(operation);
    const giveUp = () => throwError(() => new TypeError('The request timed out.'));
    return forward(operation).pipe(timeout({ first: AnswerWithinMs, with: giveUp }));
  });

/** A query has its time for each attempt. A mutation has it once for all, because somebody sits and waits. */
export const createRetryLink = () =>
  ApolloLink.from([
    deadlineFor(OperationTypeNode.MUTATION),
    new RetryLink({
      delay: (attempts) => waitBeforeRetry(attempts - 1),
      attempts: {
        max: 5,
        retryIf(error) {
          log.warn('Network request failed', EventIds.NetworkRequestFailed, error);
          return true;
        },
      },
    }),
    deadlineFor(OperationTypeNode.QUERY),
  ]);
