/*
 * Gives stories an Apollo client that answers from mocks, with helpers to make errors and feature
 * flags. Mock factories produce the answers, the override objects loosen how often and for which
 * variables they match, and `MockedGraphQLProvider` puts them behind a client of its own.
 */
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { MockLink } from '@apollo/client/testing';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { apolloCacheConfig, problemType } from '#/identity';
import { FeatureFlagsQuery } from '#/identity/featureFlags/featureFlags.generated';
import { aGraphQLError as aPlainGraphQLError, apolloMockBuilder } from '#/identity/graphql/mocks';
import { ErrorType } from '#/identity/schema.generated';
import { possibleTypes } from '../possibleTypes.generated';
import type { DecoratorArgs } from './types';

/**
 * Every call makes a new cache, so stories don't see each other's data. `possibleTypes` lets
 * fragments on interfaces and unions match.
 */
export const createApolloCache = () => new InMemoryCache({ ...apolloCacheConfig, possibleTypes });

/** Answers from `mocks` as they are when it mounts, and fails whatever they don't answer. */
export function MockedGraphQLProvider({
  mocks = [],
  children,
}: PropsWithChildren<Pick<DecoratorArgs, 'mocks'>>) {
  // The initialiser keeps one client, and so one cache, across renders. Even with a delay of 0 the
  // answers come asynchronously.
  const [client] = useState(() => {
    const link = new MockLink(mocks, { showWarnings: false, defaultOptions: { delay: 0 } });
    return new ApolloClient({ cache: createApolloCache(), link });
  });
  // Ends the queries that are still active when the story goes away.
  useEffect(() => () => client.stop(), [client]);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}

/** Overrides for a mock that answers as often as it is asked. */
export const Unlimited = { maxUsageCount: Infinity };
/** The same, whatever the variables. */
export const Always = { ...Unlimited, variableMatcher: () => true };

/**
 * A value of `ErrorType` is turned into a problem type first; other text passes unchanged.
 */
export const aGraphQLError = (nameOrType: string, extensions: Record<string, unknown> = {}) =>
  aPlainGraphQLError(
    Object.values<string>(ErrorType).includes(nameOrType) ? problemType(nameOrType) : nameOrType,
    extensions,
  );

export const aFeatureFlagsQueryMock = apolloMockBuilder({
  query: FeatureFlagsQuery,
  variables: { featureFlagNames: [] },
  result: { featureFlags: [] },
});

/**
 * `{ a: true, b: undefined }` answers with `a` on and `b` off, whichever names were asked for.
 */
export const aFeatureFlagsQueryMockWithFeatureFlags = (flags: Record<string, boolean | undefined>) =>
  aFeatureFlagsQueryMock({
    ...Always,
    result: { featureFlags: Object.entries(flags).map(([name, isEnabled = false]) => ({ name, isEnabled })) },
  });
