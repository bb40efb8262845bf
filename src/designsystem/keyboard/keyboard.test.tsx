import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BottomSheetScrollViewDynamicHeight } from '../sheets';
import { KeyboardListeners, keyboardStore, useKeyboardAvoidingView } from '.';

const mockKeyboard = { height: 0, listeners: new Map<string, (height: number) => void>() };
jest.mock('#/platform/keyboard', () => ({
  useKeyboardHeight() {
    const { useSharedValue } = require('react-native-reanimated');
    return useSharedValue(mockKeyboard.height);
  },
  keyboard: {
    on(event: string, listener: () => void) {
      mockKeyboard.listeners.set(event, listener);
      return () => mockKeyboard.listeners.delete(event);
    },
  },
}));
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  __esModule: true,
  default: () => ({ width: 400, height: 800 }),
}));

beforeEach(keyboardStore.reset);

function Avoiding({ withDocked }: { withDocked: boolean }) {
  return <Animated.View testID="view" style={useKeyboardAvoidingView(withDocked).animatedPaddingBottom} />;
}

test.each([
  { height: 300, tabBar: 56, withDocked: true, paddingBottom: 156 },
  { height: 300, tabBar: 56, withDocked: false, paddingBottom: 220 },
  { height: 300, tabBar: undefined, withDocked: false, paddingBottom: 276 },
  { height: 0, tabBar: 56, withDocked: true, paddingBottom: 0 },
])('the inset leaves out what lies below the view: %j', ({ height, tabBar, withDocked, paddingBottom }) => {
  mockKeyboard.height = height;
  keyboardStore.setAdditionalBottomContentHeight(64);
  render(
    <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 24 }}>
      <BottomTabBarHeightContext value={tabBar}>
        <Avoiding withDocked={withDocked} />
      </BottomTabBarHeightContext>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('view')).toHaveStyle({ paddingBottom });
});

test('a sheet’s scroll view ends above the keyboard for as long as that is up', () => {
  render(
    <KeyboardListeners>
      <BottomSheetScrollViewDynamicHeight snapPoints={[400, 700]} />
    </KeyboardListeners>,
  );
  const maxHeights = ['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'].map(
    (event) => {
      act(() => mockKeyboard.listeners.get(event)?.(300));
      return screen.UNSAFE_getByType(ScrollView).props.style.maxHeight as number;
    },
  );
  expect(maxHeights).toEqual([656, 456, 656, 656]);
  screen.unmount();
  expect(mockKeyboard.listeners.size).toBe(0);
});
