import { ApolloClient, InMemoryCache } from '@apollo/client';
import { MockLink } from '@apollo/client/testing';
import { FeatureFlagsQuery } from '../featureFlags/featureFlags.generated';
import { GraphqlMockState, aGraphQLError, apolloMockBuilder } from './mocks';

const variables = { featureFlagNames: ['a'] };
const aReply = apolloMockBuilder({
  query: FeatureFlagsQuery,
  variables,
  result: { featureFlags: [] },
  delay: 0,
});

test('built replies are taken by the mocked link, and count their uses', async () => {
  const state = new GraphqlMockState('flags');
  const link = new MockLink([
    aReply({ state, variableMatcher: () => true, maxUsageCount: 2 }),
    aReply({ result: null, graphQLErrors: [aGraphQLError('Forbidden')] }),
    aReply({ networkError: new Error('Offline') }),
  ]);
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const ask = () =>
    client.query({ query: FeatureFlagsQuery, variables, fetchPolicy: 'no-cache' }).then(
      ({ data }) => data?.featureFlags,
      (error: Error) => error.message,
    );
  expect([await ask(), await ask(), await ask(), await ask()]).toEqual([[], [], 'Forbidden', 'Offline']);
  expect(state).toMatchObject({ called: true, calledCount: 2 });
});
