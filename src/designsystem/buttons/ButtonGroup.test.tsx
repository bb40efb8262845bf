/*
 * Pins down when the group calls `onSelect`: once it is measured, on a press, after a resize and
 * when the selected element leaves the list. Layout events are fired by hand, and the whole list
 * of reports is compared, so a surplus call fails too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ButtonGroup } from './ButtonGroup';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `group` makes new element objects and a new `onSelect` each time, so a redraw with the same
 * names tests equality by value.
 */
function showGroup() {
  const reported: string[] = [];
  const group = (names: string[]) => (
    <ButtonGroup
      elements={names.map((name) => ({ element: name, displayValue: name, isDefault: name === 'Medium' }))}
      onSelect={(name) => reported.push(name)}
    />
  );
  render(group(['Low', 'Medium', 'High']));
  return { reported, redraw: (names: string[]) => screen.rerender(group(names)) };
}
const layOut = (width: number) =>
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width, height: 40 } } });
const tab = (name: string) => screen.getByRole('tab', { name });

test('reports its default once measured, each press, and the current element after a resize', () => {
  const { reported } = showGroup();
  expect(reported).toEqual([]);

  layOut(300);
  expect(tab('Medium')).toBeSelected();
  // Three tabs share 300, which gives 100 each; after the resize to 600 it is 200.
  expect(tab('Medium')).toHaveStyle({ width: 100 });
  fireEvent.press(tab('High'));
  layOut(600);
  // Gives a delayed report time to come in before the list is compared.
  act(() => jest.advanceTimersByTime(500));

  expect(reported).toEqual(['Medium', 'High', 'High']);
  expect(tab('High')).toHaveStyle({ width: 200 });
});

test('an equal list reports nothing; a shorter or empty one leaves the group working', () => {
  const { reported, redraw } = showGroup();
  layOut(300);
  fireEvent.press(tab('High'));

  redraw(['Low', 'Medium', 'High']);
  expect(reported).toEqual(['Medium', 'High']);
  // The selected `High` is gone and no default is left, so the one remaining element is reported.
  redraw(['Low']);
  redraw([]);
  expect(reported).toEqual(['Medium', 'High', 'Low']);
});
