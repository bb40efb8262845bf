import { getChartGeometry, getValueLabels, PlotBottom, PlotTop, ValueLabelsWidth } from './geometry';

const series = (length: number, count = 10) => Array.from({ length }, () => ({ count, date: '03-07-2024' }));

test.each([
  [100, '0 18 35 53 70 88 105'],
  [3000, '0 525 1050 1575 2100 2625 3150'],
  [10_000, '0 1.7K 3.5K 5.2K 7K 8.7K 10.5K'],
])('a largest count of %i is labelled %s', (largest, labels) => {
  expect(getValueLabels(largest * 1.05).join(' ')).toBe(labels);
});

describe.each([320, 1280])('in a window %i wide', (windowWidth) => {
  test.each([
    ['no points', [], [], true],
    ['only zeros', series(31, 0), series(31, 0), true],
    ['one point', series(1), series(1), false],
    ['no streams', [], series(31), false],
    ['a usual month', series(31), series(31), false],
    ['thousands of huge points', series(5000, 9e14), series(5000), false],
  ])('a series with %s stays inside the chart', (_, streams, downloads, isFlat) => {
    const width = windowWidth - 32;
    const chart = getChartGeometry({ data: { streams, downloads }, timeFilter: '1M', width, windowWidth });
    const isInside = ({ count }: { count: number }, index: number) =>
      chart.xOf(index) >= ValueLabelsWidth &&
      chart.xOf(index) <= width &&
      chart.yOf(count) >= PlotTop &&
      chart.yOf(count) <= PlotBottom;
    expect(chart.isFlat).toBe(isFlat);
    expect(chart.spacing).toBeGreaterThan(0);
    expect(chart.streams.length).toBeGreaterThan(0);
    expect(chart.streams.every(isInside) && chart.downloads.every(isInside)).toBe(true);
    expect(chart.indicesApart(5).length).toBeLessThanOrEqual(width / 5);
  });
});
