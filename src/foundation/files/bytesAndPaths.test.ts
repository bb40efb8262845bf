/*
 * Checks, by tables of input and expected result, how byte counts are written and how paths are
 * split, joined and guarded.
 */
import { formatBytes } from './bytes';
import { basenameFromPath, dirnameFromPath, joinPath, uriInside } from './paths';

// The unit is chosen before rounding, so 999,999 stays in KB and reads 1000.00. Decimals below 0
// count as 0, which turns 2.5 into 3.
test.each<[Parameters<typeof formatBytes>, string]>([
  [[3_594_975], '3.59 MB'],
  [[0], '0.00 Bytes'],
  [[-1], '0.00 Bytes'],
  [[999_999], '1000.00 KB'],
  [[1_000_000_000], '1.00 GB'],
  [[1125], '1.13 KB'],
  [[1005], '1.01 KB'],
  [[524_288_000, true, 1], '524.3 MB'],
  [[2500, false], '2.50'],
  [[2500, true, -1], '3 KB'],
])('formatBytes(%j) is %s', (args, text) => expect(formatBytes(...args)).toBe(text));

test.each([
  ['/a/b/c.wav', '/a/b', 'c.wav'],
  ['c.wav', '', 'c.wav'],
  ['/a', '', 'a'],
  ['/', '/', ''],
  ['a/b/', 'a/b', ''],
  ['a\\b/c', 'a\\b', 'c'],
])('%s lies in "%s" and is called "%s"', (path, folder, name) => {
  expect([dirnameFromPath(path), basenameFromPath(path)]).toEqual([folder, name]);
});

test('joining leaves out empty pieces', () => expect(joinPath('', 'a', 'b')).toBe('a/b'));

test.each(['', '.', '..', '../a', 'a/b', 'a\\b', 'a\0b'])('the name %j is refused', (name) => {
  expect(() => uriInside('file:///documents/', name)).toThrow('can not name');
});

// The percent sign itself is encoded, so '%2e%2e' becomes '%252e%252e' and decodes to the literal
// name, not to '..'.
test('a name that only an address would read as a way out is encoded', () => {
  expect(uriInside('file:///documents/', '%2e%2e', 'a#b?.wav')).toBe(
    'file:///documents/%252e%252e/a%23b%3F.wav',
  );
});
