import { StyleSheet, type TextInputProps } from 'react-native';
import { fontSizes, palette, spacing } from '#/designsystem';
import { TextField } from '#/platform/textField';

/** The field after "To:", which searches for whom a message goes to. */
export function RecipientInput(field: TextInputProps) {
  return (
    <TextField
      aria-label={field.placeholder}
      placeholderTextColor={palette.neutral[500]}
      returnKeyType="search"
      {...field}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexBasis: 120,
    minWidth: 0,
    // As high as a finger needs, in a line as high as a chip.
    height: 44,
    marginVertical: -4,
    paddingHorizontal: spacing.xxs,
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
