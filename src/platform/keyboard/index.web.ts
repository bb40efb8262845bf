import { useEffect, useState, type ComponentType } from 'react';
import { Keyboard as FocusedField, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type {
  Keyboard,
  KeyboardAvoidingViewProps,
  KeyboardProviderComponent,
  UseIsKeyboardLikely,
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

const isInField = () => Boolean(document.activeElement?.matches('input, textarea'));

/** A press takes the focus before it counts, and would miss a button that moved away with it. */
const ClosingMs = 500;

export const useIsKeyboardLikely: UseIsKeyboardLikely = () => {
  const [isTyping, setIsTyping] = useState(isInField);
  useEffect(() => {
    const noteField = () => isInField() && setIsTyping(true);
    const noteEnd = () => setTimeout(() => setIsTyping(isInField()), ClosingMs);
    document.addEventListener('focusin', noteField);
    document.addEventListener('focusout', noteEnd);
    return () => {
      document.removeEventListener('focusin', noteField);
      document.removeEventListener('focusout', noteEnd);
    };
  }, []);
  return isTyping;
};

export const KeyboardProvider: KeyboardProviderComponent = ({ children }) => children;

export const KeyboardAvoidingView: ComponentType<KeyboardAvoidingViewProps> = View;
