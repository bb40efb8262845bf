export { KeyboardProvider } from '#/platform/keyboard';
export { KeyboardListeners } from './KeyboardListeners';
export {
  keyboardStore,
  useKeyboardStore,
  useKeyboardValuesFromStore,
  useKeyboardVisibleFromStore,
} from './keyboardStore';
export { useIsRoomScarce } from './useIsRoomScarce';
export { useKeyboardAvoidingView } from './useKeyboardAvoidingView';
