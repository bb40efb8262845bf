import { createElement } from 'react';
import {
  KeyboardAvoidingView as NativeAvoidingView,
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider as NativeProvider,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
import { useDerivedValue } from 'react-native-reanimated';
import type {
  Keyboard,
  KeyboardAvoidingViewProps,
  KeyboardProviderComponent,
  UseKeyboardHeight,
} from './types';

export const keyboard: Keyboard = {
  on(event, listener) {
    const subscription = KeyboardEvents.addListener(event, ({ height }) => listener(height));
    return () => subscription.remove();
  },
  isVisible: () => KeyboardController.isVisible(),
  getHeight: () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0),
  dismiss: () => void KeyboardController.dismiss(),
};

export const useKeyboardHeight: UseKeyboardHeight = () => {
  // The library gives a translation, which is negative while the keyboard is up.
  const { height: translation } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -translation.get());
};

export const KeyboardProvider: KeyboardProviderComponent = NativeProvider;

export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) =>
  createElement(NativeAvoidingView, { behavior: 'padding', ...props });
