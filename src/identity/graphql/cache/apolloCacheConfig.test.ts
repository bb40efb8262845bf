import { InMemoryCache, gql } from '@apollo/client';
import { apolloCacheConfig } from './apolloCacheConfig';
import { handleCursorPaginationUpdate } from './cursorPagination';

const itemsOf = (ids: string) => ids.split('').map((id) => ({ __typename: 'Item', id }));
const idsOf = ({ items }: { items: { id: string }[] }) => items.map(({ id }) => id).join('');
const page = (ids: string, hasNextPage = true) => ({
  items: itemsOf(ids),
  pageInfo: { startCursor: ids.at(0) ?? '', endCursor: ids.at(-1) ?? '', hasNextPage },
});
type Page = ReturnType<typeof page>;

describe('the library', () => {
  const query = gql(
    'query ($paging: P, $sort: S) { library(paging: $paging, sort: $sort) { items { id } pageInfo { startCursor endCursor hasNextPage } } }',
  );

  test.each<[string, object, Page | null, string, string, string, boolean]>([
    ['a further page', { paging: { after: 'c' } }, page('de', false), 'abcde', 'a', 'e', false],
    ['a further page that repeats an item', { paging: { after: 'c' } }, page('db'), 'acdb', 'a', 'b', true],
    ['newer items', { paging: { before: 'a', after: 'c' } }, page('zc', false), 'zcab', 'z', 'c', true],
    ['no newer items', { paging: { before: 'a' } }, page('', false), 'abc', 'a', 'c', true],
    ['the first page again', { paging: { after: '' } }, page('xy', false), 'xy', 'x', 'y', false],
    ['no list at all', {}, null, 'abc', 'a', 'c', true],
    ['another order', { sort: 'name' }, page('xy'), 'abc', 'a', 'c', true],
  ])('takes %s', (_, variables, library, ids, startCursor, endCursor, hasNextPage) => {
    const cache = new InMemoryCache(apolloCacheConfig);
    cache.writeQuery({ query, data: { library: page('abc') } });
    cache.writeQuery({ query, variables, data: { library } });
    const list = cache.readQuery<{ library: Page }>({ query })!.library;
    expect([idsOf(list), list.pageInfo]).toEqual([ids, { startCursor, endCursor, hasNextPage }]);
  });

  test('is joined outside the cache without dropping repeated items', () => {
    const more = { fetchMoreResult: { library: page('za') }, variables: { paging: { before: 'a' } } };
    expect(idsOf(handleCursorPaginationUpdate('library', { library: page('ab') }, more).library)).toBe(
      'zaab',
    );
  });
});

test.each([
  ['the next page', { paging: { offset: 3 } }, 'abcxy'],
  ['the first page again', { paging: {} }, 'xyc'],
  ['a page beyond the end', { paging: { offset: 9 } }, 'abcxy'],
  ['a reply without paging', {}, 'abcxy'],
  ['another search', { searchPattern: 'x', paging: { offset: 0 } }, 'abc'],
])('the release list takes %s', (_, input, ids) => {
  const query = gql('query ($input: I) { releaseList(input: $input) { items { id } } }');
  const cache = new InMemoryCache(apolloCacheConfig);
  const variables = { input: { paging: { offset: 0 } } };
  cache.writeQuery({ query, variables, data: { releaseList: { items: itemsOf('abc') } } });
  cache.writeQuery({ query, variables: { input }, data: { releaseList: { items: itemsOf('xy') } } });
  expect(idsOf(cache.readQuery<{ releaseList: Page }>({ query, variables })!.releaseList)).toBe(ids);
});
