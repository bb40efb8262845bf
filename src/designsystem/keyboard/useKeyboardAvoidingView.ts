import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '#/platform/keyboard';
import { useKeyboardSelection } from './keyboardStore';

/** Bottom padding that moves with the keyboard, less whatever already lies below the view. */
export function useKeyboardAvoidingView(shouldUseAdditionalBottomHeight = true) {
  const keyboardHeight = useKeyboardHeight();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const dockedHeight = useKeyboardSelection((state) =>
    shouldUseAdditionalBottomHeight ? state.additionalBottomContentHeight : 0,
  );
  const heightBelow = useSafeAreaInsets().bottom + tabBarHeight + dockedHeight;

  const animatedPaddingBottom = useAnimatedStyle(() => ({
    paddingBottom: Math.max(0, keyboardHeight.get() - heightBelow),
  }));
  return { animatedPaddingBottom };
}
