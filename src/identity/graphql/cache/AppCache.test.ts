import { gql } from '@apollo/client';
import { AppCache } from './AppCache';

const query = gql`
  query points {
    points
  }
`;

test('reads with and without optimistic updates share their result, except while there is such an update', () => {
  const cache = new AppCache();
  const write = (points: number[]) => cache.writeQuery({ query, data: { points } });
  const read = (optimistic: boolean) => cache.diff({ query, optimistic }).result;

  write([1]);
  expect(read(false)).toBe(read(true));

  cache.recordOptimisticTransaction(() => write([2]), 'guess');
  expect([read(false), read(true)]).toEqual([{ points: [1] }, { points: [2] }]);

  cache.batch({ update: () => write([3]), optimistic: false, removeOptimistic: 'guess' });
  expect(read(false)).toEqual({ points: [3] });
  expect(read(false)).toBe(read(true));
});
