import { getMaxInputHeight, withinBounds } from './inputHeight';

test.each([
  [true, 667, 999, 70],
  [true, 812, 999, 100],
  [true, 813, 999, 140],
  [false, 500, 999, 185],
  [false, 900, -20, 50],
  [false, 900, 80.9, 80],
])('asset viewer %s, window %i: dragged to %d the field is %i high', (isViewer, window, dragged, height) =>
  expect(withinBounds(dragged, getMaxInputHeight(isViewer, window))).toBe(height),
);
