import type { ComponentType } from 'react';
import { Keyboard as FocusedField, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type {
  Keyboard,
  KeyboardAvoidingViewProps,
  KeyboardProviderComponent,
  UseKeyboardHeight,
} from './types';

// A browser makes room for its keyboard by itself, so the page never sees one.
export const keyboard: Keyboard = {
  on: () => () => {},
  isVisible: () => false,
  getHeight: () => 0,
  dismiss: () => FocusedField.dismiss(),
};

export const useKeyboardHeight: UseKeyboardHeight = () => useSharedValue(0);

export const KeyboardProvider: KeyboardProviderComponent = ({ children }) => children;

export const KeyboardAvoidingView: ComponentType<KeyboardAvoidingViewProps> = View;
