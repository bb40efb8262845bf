import { useWindowDimensions } from 'react-native';
import { useIsKeyboardLikely } from '#/platform/keyboard';
import { useKeyboardValuesFromStore } from './keyboardStore';

/** A header, a field with its buttons, and nothing else. */
const ScarceHeight = 260;

/**
 * On a turned phone with its keyboard open. What isn't needed for typing then makes way for the field. A window that is
 * small without a keyboard keeps it all, or nothing there could be stopped or removed.
 */
export function useIsRoomScarce() {
  const { height } = useWindowDimensions();
  const { isKeyboardWillShow, keyboardHeight } = useKeyboardValuesFromStore();
  const isKeyboardLikely = useIsKeyboardLikely();
  const room = height - (isKeyboardWillShow ? keyboardHeight : 0);
  return (isKeyboardWillShow || isKeyboardLikely) && room < ScarceHeight;
}
