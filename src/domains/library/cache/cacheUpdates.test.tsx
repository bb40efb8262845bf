import { InMemoryCache } from '@apollo/client';
import { removeItemsFromCache, updateLibraryItemAmountCacheUpdate } from '.';

const item = (id: string, fields = {}) => ({ __typename: 'LibraryItem', id, ...fields });

test.each([
  [1, -3, 0],
  [2, 1, 3],
  [undefined, 1, 1],
  [undefined, -1, 0],
])('a count of %s changed by %d is %d', (itemCount, amount, expected) => {
  const cache = new InMemoryCache().restore(itemCount ? { 'LibraryItem:A': item('A', { itemCount }) } : {});
  updateLibraryItemAmountCacheUpdate({ assetId: 'A', cache, amount });
  expect(cache.extract()['LibraryItem:A']?.itemCount).toBe(expected);
});

test('what only a removed item led to goes with it', () => {
  const cache = new InMemoryCache().restore({
    ROOT_QUERY: { items: [{ __ref: 'LibraryItem:A' }, { __ref: 'LibraryItem:B' }] },
    'LibraryItem:A': item('A', { master: { __ref: 'LibraryItem:C' } }),
    'LibraryItem:B': item('B'),
    'LibraryItem:C': item('C'),
  });
  removeItemsFromCache({ cache, itemIds: ['unknown', 'A'], typename: 'LibraryItem' });
  expect(Object.keys(cache.extract())).toEqual(['ROOT_QUERY', 'LibraryItem:B']);
});
