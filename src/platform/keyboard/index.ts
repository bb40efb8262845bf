import { createElement } from 'react';
import { Keyboard as FocusedField } from 'react-native';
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
  UseIsKeyboardLikely,
  UseKeyboardHeight,
} from './types';

export const keyboard: Keyboard = {
  on(event, listener) {
    const subscription = KeyboardEvents.addListener(event, ({ height }) => listener(height));
    return () => subscription.remove();
  },
  isVisible: () => KeyboardController.isVisible(),
  getHeight: () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0),
  // The library's own leaves a field its focus if the back button has closed the keyboard, which then never returns.
  dismiss: () => FocusedField.dismiss(),
};

export const useKeyboardHeight: UseKeyboardHeight = () => {
  // The library gives a translation, which is negative while the keyboard is up.
  const { height: translation } = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -translation.get());
};

export const useIsKeyboardLikely: UseIsKeyboardLikely = () => false;

export const KeyboardProvider: KeyboardProviderComponent = NativeProvider;

export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) =>
  createElement(NativeAvoidingView, { behavior: 'padding', ...props });
