import { followScroll } from './floatingButtonTarget';

test.each<[string, { dragged: number[]; flung?: number[] }, boolean]>([
  ['a drag towards the end hides it', { dragged: [100, 200] }, true],
  ['a drag back shows it', { dragged: [100, 200, 150] }, false],
  ['a drag within the top zone leaves it', { dragged: [20, 59] }, false],
  ['the top zone ends at 60', { dragged: [20, 60] }, true],
  ['a resting finger leaves it', { dragged: [100, 200, 200] }, true],
  ['momentum does not hide it', { dragged: [40], flung: [100, 400] }, false],
  ['momentum does not show it', { dragged: [100, 400], flung: [300, 60] }, true],
  ['momentum into the top zone shows it', { dragged: [100, 400], flung: [300, 59] }, false],
])('the floating button: %s', (_, { dragged, flung = [] }, isHidden) => {
  const released = dragged.reduce(followScroll, { lastContentOffset: 0, isScrolling: true, isHidden: false });
  expect(flung.reduce(followScroll, { ...released, isScrolling: false }).isHidden).toBe(isHidden);
});
