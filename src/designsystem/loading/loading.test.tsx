import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { LoadingIndicator } from './LoadingIndicator';
import { ProgressBar } from './ProgressBar';

afterEach(() => jest.useRealTimers());

test.each([
  [undefined, 'Loading', undefined],
  [NaN, 'Loading', undefined],
  [0, 'Progress', 0],
  [0.25, 'Progress', 25],
  [1.4, 'Progress', 100],
])('a ring with the progress %s is announced as %s at %s', (progress, name, percent) => {
  render(<LoadingIndicator progress={progress} />);
  expect(screen.getByRole('progressbar', { name }).props['aria-valuenow']).toBe(percent);
});

test('a bar moves to its new width at a steady rate, and not beyond the track', () => {
  jest.useFakeTimers();
  const widthAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    const fill = screen.getByRole('progressbar').find(({ props }) => 'jestAnimatedStyle' in props);
    return parseFloat(getAnimatedStyle(fill).width as string);
  };
  render(<ProgressBar progress={0.5} />);
  expect(widthAfter(400)).toBe(50);

  screen.rerender(<ProgressBar progress={1.4} />);
  expect(widthAfter(160)).toBeCloseTo(75, -1);
  expect(widthAfter(200)).toBe(100);
});
