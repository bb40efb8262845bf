import { chooseResponsiveValue, getBreakpoint, type Responsive } from './breakpoints';

test.each([
  [320, 'xs'],
  [321, 'sm'],
  [1440, 'xxxl'],
  [1441, 'xxxl'],
])('a window %d wide has the breakpoint %s', (width, name) => {
  expect(getBreakpoint(width)).toBe(name);
});

const byOrientation = { default: 'default', portrait: { lg: 'portrait' }, landscape: { lg: 'landscape' } };

test.each<[string, number, number, Responsive<unknown>, unknown]>([
  ['a key applies up to its own width', 1024, 800, { default: 'B', any: { lg: 'A' } }, 'A'],
  ['and not beyond', 1025, 800, { default: 'B', any: { lg: 'A' } }, 'B'],
  [
    'the narrowest key wins, even with false',
    300,
    800,
    { default: true, portrait: { xxxl: true, xs: false } },
    false,
  ],
  ['no key applies above the widest', 1441, 800, { default: 'B', any: { xxxl: 'A' } }, 'B'],
  ['a square window is portrait', 1000, 1000, byOrientation, 'portrait'],
  ['a wider one is landscape', 1001, 1000, byOrientation, 'landscape'],
  ['`any` hides the orientations', 900, 400, { ...byOrientation, any: { sm: 'A' } }, 'default'],
  ['a function gets the window', 400, 800, ({ height }) => ({ default: height / 2 }), 400],
])('%s', (_, width, height, responsive, chosen) => {
  expect(chooseResponsiveValue(responsive, { width, height })).toBe(chosen);
});
