import { getTransparentColor } from './colors';

test.each([
  [0.54, '8A'],
  [0.5, '80'],
  [0.03, '08'],
  [0, '00'],
  [1.7, 'FF'],
  [-1, '00'],
])('the opacity %d is appended as %s', (opacity, digits) => {
  expect(getTransparentColor('#32cbcb', opacity)).toBe(`#32cbcb${digits}`);
});
