import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { fontSizes, palette, spacing } from '#/designsystem';

/** The field after "To:", which searches for whom a message goes to. */
export function RecipientInput({ style, ...field }: TextInputProps) {
  return (
    <TextInput
      aria-label={field.placeholder}
      placeholderTextColor={palette.neutral[500]}
      returnKeyType="search"
      keyboardAppearance="dark"
      {...field}
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    minWidth: 0,
    height: 44,
    paddingHorizontal: spacing.xxs,
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
