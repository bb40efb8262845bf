/*
 * Pins down how figures are shortened and grouped.
 */
import { numberWithCommas, truncate } from './numbers';

// 12,345 has five characters and keeps two decimals, while 123,456 has six and keeps one. With one
// digit asked for, 1050 is cut to 1.0, which prints as "1".
test.each([
  [{ input: 0 }, '0'],
  [{ input: null }, undefined],
  [{ input: NaN }, undefined],
  [{ input: 999 }, '999'],
  [{ input: 12.5 }, '12.5'],
  [{ input: 1000 }, '1K'],
  [{ input: 12_345 }, '12.34K'],
  [{ input: 123_456 }, '123.4K'],
  [{ input: 1_999_999 }, '1.9M'],
  [{ input: 2_500_000_000 }, '2.5B'],
  [{ input: 3e12 }, '3T'],
  [{ input: -1500 }, '-1.5K'],
  [{ input: -1500, shouldRemoveMinus: true }, '1.5K'],
  [{ input: 1050, amountOfDigitsAfterDot: 1 }, '1K'],
])('%j is %s in short', (options, text) => expect(truncate(options)).toBe(text));

test('long counts get commas', () => {
  expect([999, 1000, 33_456_345].map(numberWithCommas)).toEqual(['999', '1,000', '33,456,345']);
});
