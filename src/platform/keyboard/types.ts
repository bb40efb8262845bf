import type { ComponentType, ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';

type KeyboardEventName = 'keyboardWillShow' | 'keyboardDidShow' | 'keyboardWillHide' | 'keyboardDidHide';

export type Keyboard = {
  /** The listener gets the height at which the motion ends. Gives the function that unsubscribes. */
  on(event: KeyboardEventName, listener: (height: number) => void): () => void;
  isVisible(): boolean;
  /** 0 while the keyboard is closed. */
  getHeight(): number;
  dismiss(): void;
};

/** Follows the keyboard's visible height frame by frame; 0 while it is closed. */
export type UseKeyboardHeight = () => DerivedValue<number>;

/** Where no event tells of the keyboard: whether a field has the focus, which opens it. */
export type UseIsKeyboardLikely = () => boolean;

export type KeyboardProviderComponent = ComponentType<{ children: ReactNode }>;

/** Pads its bottom by as much as the keyboard covers of it. */
export type KeyboardAvoidingViewProps = ViewProps & { keyboardVerticalOffset?: number };
