/*
 * Renders a text field that focuses itself shortly after mounting, with any error messages listed
 * beneath. A hook owns the field's ref and the focus timer, while the text and its changes belong
 * to the caller.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { TextField } from '#/platform/textField';
import { Text } from '../../text';
import { palette, spacing } from '../../tokens';

type Props = {
  placeholder?: string;
  inputValue?: string;
  /**
   * Each message is also its React key, so the messages must differ from one another.
   */
  errors?: string[];
  isDisabled?: boolean;
  handleInputChange(text: string): void;
  onSubmit?(): void;
};

function useSetFocusOnInputWhenMounted() {
  const field = useRef<TextInput>(null);
  // Refs are set before effects run, so the field is already there at mount. The empty dependency
  // list means that focus is not taken again on later renders.
  useEffect(() => {
    if (!field.current) return undefined;
    const timer = setTimeout(() => {
      // A field that has the focus already would not bring the keyboard up.
      field.current?.blur();
      field.current?.focus();
    }, 300);
    // Unmounting within the 300 ms cancels the pending focus.
    return () => clearTimeout(timer);
  }, []);
  return field;
}

/** Brings up the keyboard, so that a state view can be seen making room for it. */
export function Input({ placeholder, inputValue, errors, isDisabled, handleInputChange, onSubmit }: Props) {
  const field = useSetFocusOnInputWhenMounted();
  return (
    <View>
      <TextField
        ref={field}
        aria-label={placeholder ?? 'Text'}
        placeholder={placeholder}
        placeholderTextColor={palette.neutral[500]}
        value={inputValue}
        editable={!isDisabled}
        keyboardType="visible-password"
        clearButtonMode="never"
        onChangeText={handleInputChange}
        onSubmitEditing={onSubmit}
        style={[styles.field, { color: palette.neutral[isDisabled ? 500 : 1000] }]}
      />
      {errors?.map((message) => (
        <Text key={message} size="sm" color={palette.danger[500]} numberOfLines={1} style={styles.error}>
          {message}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 30, fontSize: 16, borderBottomWidth: 1, borderColor: '#b2b4b4' },
  error: { marginTop: spacing.xs },
});
