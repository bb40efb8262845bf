import { createStore } from '#/foundation/store';

const closedKeyboard = {
  isKeyboardVisible: false,
  isKeyboardWillShow: false,
  isKeyboardWillHide: false,
  /** A usual height, for layouts that plan before the keyboard has announced its own. */
  keyboardHeight: 320,
};

const [store, useKeyboardSelection] = createStore(
  'keyboardStore',
  { ...closedKeyboard, additionalTopContentHeight: 0, additionalBottomContentHeight: 0 },
  { outlivesUser: true },
);

export const keyboardStore = {
  ...store,
  keyboardWillShowEvent: (keyboardHeight: number) =>
    store.set('keyboardWillShowEvent', { isKeyboardWillShow: true, keyboardHeight }),
  keyboardDidShowEvent: () => store.set('keyboardDidShowEvent', { isKeyboardVisible: true }),
  keyboardWillHideEvent: () =>
    store.set('keyboardWillHideEvent', { ...closedKeyboard, isKeyboardWillHide: true }),
  keyboardDidHideEvent: () => store.set('keyboardDidHideEvent', closedKeyboard),
  setAdditionalTopContentHeight: (additionalTopContentHeight: number) =>
    store.set('setAdditionalTopContentHeight', { additionalTopContentHeight }),
  setAdditionalBottomContentHeight: (additionalBottomContentHeight: number) =>
    store.set('setAdditionalBottomContentHeight', { additionalBottomContentHeight }),
};

export { useKeyboardSelection };

export const useKeyboardVisibleFromStore = () =>
  useKeyboardSelection(({ isKeyboardVisible }) => ({ isKeyboardVisible }));

export const useKeyboardValuesFromStore = () =>
  useKeyboardSelection(({ isKeyboardWillShow, keyboardHeight, isKeyboardWillHide }) => ({
    isKeyboardWillShow,
    keyboardHeight,
    isKeyboardWillHide,
  }));

export const useKeyboardStore = () =>
  useKeyboardSelection(({ additionalBottomContentHeight }) => ({
    additionalBottomContentHeight,
    setAdditionalBottomContentHeight: keyboardStore.setAdditionalBottomContentHeight,
  }));
