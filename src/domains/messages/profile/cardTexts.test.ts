/*
 * Checks that parts are trimmed and blank ones dropped before they are joined.
 */
import { getPlace, joinOccupations } from './cardTexts';

test('blanks leave no commas behind', () => {
  expect(joinOccupations([' Singer ', '', '  ', 'DJ'])).toBe('Singer, DJ');
  expect(getPlace({ city: ' Osaka ', country: 'Japan ' })).toBe('Osaka, Japan');
  expect(getPlace({ city: ' ', country: 'Japan' })).toBe('Japan');
  // The left-out country counts like the null city.
  expect(getPlace({ city: null })).toBe('');
});
