import { ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import type { ErrorLink } from '@apollo/client/link/error';
import { tap } from 'rxjs';
import type { Logger } from '#/foundation/logging';
import { maskWords } from '#/foundation/secrets';
import { ApolloErrors } from '../errors/ApolloErrors';
import { ApolloEventIds } from './ApolloEventIds';

const Classes = new Map<unknown, ['warn' | 'error', ApolloEventIds]>([
  [ApolloErrors.Unauthenticated, ['warn', ApolloEventIds.ApolloAuthenticationsError]],
  [ApolloErrors.Unauthorized, ['error', ApolloEventIds.ApolloUnauthorizedError]],
  [ApolloErrors.InternalServerError, ['error', ApolloEventIds.ApolloInternalServerError]],
  [ApolloErrors.HandledApiError, ['warn', ApolloEventIds.HandledApolloError]],
  [ApolloErrors.HandledError, ['warn', ApolloEventIds.HandledApolloError]],
  [ApolloErrors.ApiError, ['error', ApolloEventIds.UnhandledApolloError]],
  [ApolloErrors.UnhandledError, ['error', ApolloEventIds.UnhandledApolloError]],
]);

const describe = ({ operationType, operationName, getContext }: ApolloLink.Operation) => ({
  operationType,
  operationName,
  correlationId: getContext().headers?.['X-CorrelationId'],
});

/** It only logs. What follows from a failure is up to the feature that ran the operation. */
export const getErrorHandler =
  (logger: Logger): ErrorLink.ErrorHandler =>
  ({ error, operation }) => {
    if (!CombinedGraphQLErrors.is(error))
      return logger.warn(
        `[Network error]: ${error.name}: ${error.message}`,
        ApolloEventIds.ApolloNetworkError,
        error,
      );

    const record = { ...describe(operation), operationVariables: maskWords(operation.variables) };
    for (const each of error.errors) {
      const [level, eventId] = Classes.get(each.extensions?.code) ?? ['error', ApolloEventIds.ApolloError];
      logger[level](`[GraphQL error]: ${each.message}`, eventId, each, record);
    }
  };

export const getLoggerLink = (logger: Logger) =>
  new ApolloLink((operation, forward) => {
    const start = Date.now();
    const trace = () =>
      logger.info(`${operation.operationType} > ${operation.operationName}`, ApolloEventIds.ApolloTraceLogs, {
        ...describe(operation),
        timeElapsed: Date.now() - start,
      });
    return forward(operation).pipe(tap(trace));
  });
