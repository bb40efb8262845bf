import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { readWholeBody } from '#/foundation/web/readWholeBody';
import { isNetworkFailure } from './isNetworkFailure';

const answer = (body: string, headers: Record<string, string>, status = 200) =>
  new Response(body, { status, headers });

test.each([
  ['shorter than announced', { 'Content-Length': '5' }, true],
  ['as long as announced', { 'Content-Length': '4' }, false],
  ['of unknown length', {}, false],
  ['compressed', { 'Content-Length': '24', 'Content-Encoding': 'gzip' }, false],
])('a sound that is %s', async (_, headers, isLost) => {
  expect(await readWholeBody(answer('RIFF', headers)).then(() => false, isNetworkFailure)).toBe(isLost);
});

test.each([
  [200, true],
  [500, false],
])('half a GraphQL answer with the status %i', async (status, isLost) => {
  const fetch = async () => answer('{"data":{"a', { 'Content-Type': 'application/json' }, status);
  const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ fetch }) });
  expect(await client.query({ query: gql('{ a }') }).catch(isNetworkFailure)).toBe(isLost);
});
