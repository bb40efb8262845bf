import * as models from '..';

const { createMock, generateId } = models;
const mocks = Object.entries(models).filter(([name]) => /^an?[A-Z]/.test(name)) as [string, () => object][];

const objectsIn = (value: unknown): object[] =>
  typeof value === 'object' && value !== null ? [value, ...Object.values(value).flatMap(objectsIn)] : [];

test('no list or record is shared between two samples, or within one', () => {
  const seen = new Set<object>();
  const isShared = (object: object) => seen.size === seen.add(object).size;
  const sharing = mocks.filter(([, mock]) => [mock(), mock()].flatMap(objectsIn).some(isShared));
  expect(sharing.map(([name]) => name)).toEqual([]);
  expect(seen.size).toBeGreaterThan(mocks.length);
});

test('a factory lays overrides over its defaults, one level deep, and leaves them alone', () => {
  const defaults = { name: 'a', note: 'n', tags: ['t'] };
  const make = createMock<{ name: string; note?: string; tags: string[]; extra?: number }>(defaults);
  expect(Object.entries(make({ extra: 1, note: undefined, name: 'b' }))).toEqual([
    ['name', 'b'],
    ['note', undefined],
    ['tags', ['t']],
    ['extra', 1],
  ]);
  expect(make()).toEqual({ name: 'a', note: 'n', tags: ['t'] });
  expect(make()).not.toBe(defaults);
  expect(make().tags).toBe(defaults.tags);
});

test.each([
  [0, 'x-id-10000'],
  [1, 'x-id-9999'],
  [10001, 'x-id--1'],
])('id number %i is %s', (n, id) => {
  expect(generateId('x', n)).toBe(id);
});
