import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useComponentSize } from './useComponentSize';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function measure(isDebounced?: boolean) {
  const { result } = renderHook(() => useComponentSize(isDebounced));
  return {
    width: () => result.current[0].width,
    layOut: (width: number, height = 40) =>
      act(() => result.current[1]({ nativeEvent: { layout: { width, height } } } as LayoutChangeEvent)),
  };
}
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the first size comes at once, later ones when they have stood for half a second', () => {
  const view = measure();
  view.layOut(300);
  expect(view.width()).toBe(300);

  view.layOut(320);
  wait(400);
  view.layOut(330);
  wait(499);
  view.layOut(330);
  expect(view.width()).toBe(300);
  wait(1);
  expect(view.width()).toBe(330);
});

test('without the debounce every size comes at once, but a hidden view keeps its last', () => {
  const view = measure(false);
  view.layOut(300);
  view.layOut(320);
  view.layOut(0, 0);
  expect(view.width()).toBe(320);
});
