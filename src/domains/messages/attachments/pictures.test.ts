/*
 * Checks the query added to a picture's address and the size a picture gets within a 240 by 160
 * box.
 */
import { fitInside, getImageUrl } from './pictures';

test.each([
  ['https://x.test/a.png', '?format=png&fit=inside&width=480'],
  ['https://x.test/a.gif', '?format=gif&compression=60'],
  ['https://x.test/a.jpeg', '?format=jpg&fit=inside&width=480'],
  ['https://x.test/a.png?signature=1.2', '&format=png&fit=inside&width=480'],
])('%s is asked for with %s', (url, query) => expect(getImageUrl(url, 480)).toBe(url + query));

// In the last row the width is the limit: 101 * 240 / 480 = 50.5, which Math.round takes up to 51.
test.each([
  [1000, 500, 240, 120],
  [100, 400, 40, 160],
  [200, 100, 200, 100],
  [480, 101, 240, 51],
])('%i by %i is drawn %i by %i', (width, height, ...drawn) => {
  const fitted = fitInside({ width, height }, { width: 240, height: 160 });
  expect([fitted.width, fitted.height]).toEqual(drawn);
});
