import { useWindowDimensions } from 'react-native';
import { useKeyboardValuesFromStore } from './keyboardStore';

/** A header, a field with its buttons, and nothing else. */
const ScarceHeight = 260;

/** On a turned phone with its keyboard open. What isn't needed for typing then makes way for the field. */
export function useIsRoomScarce() {
  const { height } = useWindowDimensions();
  const { isKeyboardWillShow, keyboardHeight } = useKeyboardValuesFromStore();
  return height - (isKeyboardWillShow ? keyboardHeight : 0) < ScarceHeight;
}
