/*
 * Draws 250 names, well beyond the 100 word pairs.
 */
import { generateName } from './random';

test('names stay distinct after the pairs of words have run out', () => {
  expect(new Set(Array.from({ length: 250 }, generateName)).size).toBe(250);
});
