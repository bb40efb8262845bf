import { useEffect, type ReactNode } from 'react';
import { keyboard } from '#/platform/keyboard';
import { keyboardStore } from './keyboardStore';

export function KeyboardListeners({ children }: { children: ReactNode }) {
  useEffect(() => {
    const subscriptions = [
      keyboard.on('keyboardWillShow', keyboardStore.keyboardWillShowEvent),
      keyboard.on('keyboardDidShow', keyboardStore.keyboardDidShowEvent),
      keyboard.on('keyboardWillHide', keyboardStore.keyboardWillHideEvent),
      keyboard.on('keyboardDidHide', keyboardStore.keyboardDidHideEvent),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, []);
  return children;
}
