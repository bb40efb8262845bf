import { gql } from '@apollo/client';
import { AppCache } from './AppCache';

function cacheWithLists(count: number) {
  const cache = new AppCache();
  const lists = Array.from({ length: count }, (_, index) => ({
    name: `list${index}`,
    query: gql(`{ list${index} }`),
  }));
  for (const { name, query } of lists) cache.writeQuery({ query, data: { [name]: [1] } });
  return { cache, lists };
}

test('reads with and without optimistic updates share their result', () => {
  const { cache, lists } = cacheWithLists(1);
  const read = (optimistic: boolean) => cache.diff({ query: lists[0]!.query, optimistic }).result;
  expect(read(false)).toBe(read(true));
});

test('a change in one of a dozen watched lists is told, and leaves the others unread', () => {
  const { cache, lists } = cacheWithLists(12);
  const told = jest.fn();
  for (const { query } of lists) cache.watch({ query, optimistic: true, immediate: true, callback: told });
  told.mockClear();
  const read = jest.spyOn(cache, 'diff');

  cache.writeQuery({ query: lists[3]!.query, data: { list3: [1, 2] } });
  expect(told.mock.calls.map(([{ result }]) => result)).toEqual([{ list3: [1, 2] }]);
  expect(read).toHaveBeenCalledTimes(1);
});
