import { aGraphQLError, aGraphQLErrorWithoutException, anApolloError } from '../mocks';
import { isNetworkFailure } from './isNetworkFailure';
import { ApolloErrorsHelper, getErrorType } from './problemDetails';

const Deleted = 'https://api.example/errors/AssetDeleted';

test('problem details are found behind errors without a type, and compared exactly', () => {
  const error = anApolloError({
    graphQLErrors: [aGraphQLErrorWithoutException('Oh'), aGraphQLError(Deleted, { name: 'Morning' })],
  });
  expect(ApolloErrorsHelper.getFirstProblemDetailsError(error)).toEqual({ type: Deleted, name: 'Morning' });
  expect(ApolloErrorsHelper.getProblemDetailsTypes(error)).toEqual([Deleted]);
  const candidates = [['other', Deleted], Deleted, Deleted.toLowerCase(), `${Deleted}Twice`];
  expect(candidates.map((types) => ApolloErrorsHelper.isProblemDetailsError(error, types))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test.each([
  [anApolloError({ graphQLErrors: [aGraphQLError(Deleted)] }), 'AssetDeleted'],
  [
    anApolloError({ graphQLErrors: [aGraphQLErrorWithoutException('Oh'), aGraphQLError(Deleted)] }),
    undefined,
  ],
  [new Error(Deleted), undefined],
  [null, undefined],
])('only the first GraphQL error names the error type (%#)', (error, type) => {
  expect(getErrorType(error)).toBe(type);
});

test.each([
  ['Network request failed', true],
  ['recvfrom failed: Software caused connection abort', true],
  ['timeout of 5000ms exceeded', true],
  ['Failed to fetch', true],
  ['fetch failed: java.net.UnknownHostException', true],
  ['Failed to fetch feature flags', false],
  ['A timeout', false],
])('"%s" is a network failure: %s', (message, isNetwork) => {
  expect([isNetworkFailure(new Error(message)), isNetworkFailure(message)]).toEqual([isNetwork, false]);
});
