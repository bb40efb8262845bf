import { HeaderHeightContext } from '@react-navigation/elements';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { keyboard } from '#/platform/keyboard';
import { keyboardStore } from '../keyboard';
import { NoResultsView } from './NoResultsView';
import { SearchInputContainer } from './SearchInputContainer';
import { useFixMaxHeightOnMount } from './useFixMaxHeightOnMount';

const setWindow = (width: number, height: number) =>
  Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } });

beforeEach(() => keyboardStore.reset());

test.each([
  ['typed, not yet searched', { debouncedSearchValue: '' }, []],
  ['running', { isSearchInProgress: true }, ['Loading...']],
  ['running over earlier items', { isSearchInProgress: true, hasItems: true }, ['Loading...']],
  ['that found items', { hasItems: true }, []],
  ['that found nothing', {}, ['No matching results']],
])('a search %s', (_, state, shown) => {
  render(
    <SearchInputContainer
      searchValue="dawn"
      debouncedSearchValue="dawn"
      setSearchValue={jest.fn()}
      clearSearchValue={jest.fn()}
      {...state}
    />,
  );
  expect(['Loading...', 'No matching results'].filter((text) => screen.queryByText(text))).toEqual(shown);
});

test.each([
  [844, 390, true, false],
  [844, 390, false, true],
  [390, 844, true, true],
  [1180, 820, true, true],
])(
  'in a window of %d by %d with keyboard %s, the empty result has its icon: %s',
  (width, height, isTyping, hasIcon) => {
    setWindow(width, height);
    if (isTyping) keyboardStore.keyboardWillShowEvent(280);
    render(<NoResultsView />);
    expect(!!screen.queryByLabelText('SearchOutlined', { includeHiddenElements: true })).toBe(hasIcon);
  },
);

test('a view first drawn under an open keyboard is capped until that keyboard goes', () => {
  setWindow(390, 800);
  jest.spyOn(keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(keyboard, 'getHeight').mockReturnValue(300);
  keyboardStore.setAdditionalTopContentHeight(20);
  keyboardStore.keyboardDidShowEvent();
  const { result } = renderHook(useFixMaxHeightOnMount, {
    wrapper: ({ children }) => <HeaderHeightContext value={56}>{children}</HeaderHeightContext>,
  });
  expect(result.current.onMountHeightFix).toBe(800 - 20 - 56 - 300);

  act(() => keyboardStore.keyboardWillHideEvent());
  expect(result.current.onMountHeightFix).toBeUndefined();
  act(() => keyboardStore.keyboardDidShowEvent());
  expect(result.current.onMountHeightFix).toBeUndefined();
});
