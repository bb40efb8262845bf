/*
 * Checks on fake timers how long side panels stay drawn in the large-screen layout.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SidePanelView } from '.';

// babel-jest hoists this above the imports, so `SidePanel` already sees the large-screen value.
jest.mock('../layout/screenClass', () => ({ isLargeScreen: true }));
jest.useFakeTimers();

const view = (active?: string) => (
  <SidePanelView widthFactor={0.3} minWidth={370} activeSidePanel={active} onCloseSidePanel={jest.fn()}>
    <SidePanelView.MainPanel />
    <SidePanelView.SidePanel name="A" title="A" />
    <SidePanelView.SidePanel name="B" title="B" />
  </SidePanelView>
);

test('on a tablet a panel stays drawn while it is covered or leaves', () => {
  render(view());
  const drawnAfter = (milliseconds: number, active?: string) => {
    screen.rerender(view(active));
    act(() => jest.advanceTimersByTime(milliseconds));
    return screen.queryAllByText(/^[AB]$/).map((title) => title.props.children as string);
  };
  expect(drawnAfter(100, 'A')).toEqual(['A']);
  // Each call goes on from the state the last one left: A is still there after 349 ms under B, and
  // 1 ms more completes the 350 of the slide.
  expect(drawnAfter(349, 'B')).toEqual(['A', 'B']);
  expect(drawnAfter(1, 'B')).toEqual(['B']);
  expect(drawnAfter(349)).toEqual(['B']);
  expect(drawnAfter(1)).toEqual([]);
});
