import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

/** Left alone, a phone held sideways covers the whole application with a field of its own. */
export const TextField = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput disableFullscreenUI keyboardAppearance="dark" {...props} />
);
