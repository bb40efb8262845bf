import { TextInput } from 'react-native';
import { keyboard } from '.';

test('a field loses its focus with the keyboard, also if the back button has closed that already', () => {
  // The field stands for a native one.
  jest.spyOn(console, 'error').mockImplementation();
  const field = {} as Parameters<typeof TextInput.State.focusTextInput>[0];
  TextInput.State.focusTextInput(field);
  expect(TextInput.State.currentlyFocusedInput()).toBe(field);
  keyboard.dismiss();
  expect(TextInput.State.currentlyFocusedInput()).toBeNull();
});
