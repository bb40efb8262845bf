export { KeyboardProvider } from '#/platform/keyboard';
export { KeyboardListeners } from './KeyboardListeners';
export {
  keyboardStore,
  useKeyboardStore,
  useKeyboardValuesFromStore,
  useKeyboardVisibleFromStore,
} from './keyboardStore';
export { useKeyboardAvoidingView } from './useKeyboardAvoidingView';
