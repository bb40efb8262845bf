import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { SheetTextField } from '#/platform/sheetPresenter';
import type { SheetTextFieldProps } from '#/platform/sheetPresenter/types';
import { Text, useOneLine } from '../../text';
import { palette, spacing } from '../../tokens';

type Props = SheetTextFieldProps & {
  inputError?: string;
  /** Keeps room for the error line, so that the layout does not jump when one comes. */
  shouldPreserveInputErrorHeight?: boolean;
  extraStyles?: StyleProp<TextStyle>;
};

export function BottomSheetTextInput({
  inputError,
  shouldPreserveInputErrorHeight,
  extraStyles,
  ...props
}: Props) {
  const numberOfLines = useOneLine();
  return (
    <>
      <SheetTextField
        style={[styles.field, inputError ? styles.invalid : undefined, extraStyles]}
        placeholderTextColor={palette.neutral[500]}
        clearButtonMode="never"
        keyboardAppearance="dark"
        disableFullscreenUI
        keyboardType="default"
        aria-label={props.accessibilityLabel ?? props.placeholder}
        {...props}
      />
      <View aria-live="polite" style={[styles.errorLine, shouldPreserveInputErrorHeight && styles.keptLine]}>
        {inputError ? (
          <Text size="sm" numberOfLines={numberOfLines} contrast="low" color={palette.danger[300]}>
            {inputError}
          </Text>
        ) : null}
      </View>
    </>
  );
}

// Least heights in place of fixed ones, for text that grows with the device's font size.
const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    marginTop: spacing.sm,
    padding: spacing.sm,
    borderRadius: spacing.xs,
    borderWidth: 1,
    borderColor: palette.neutral[600],
    color: palette.neutral[50],
    fontSize: spacing.md,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  invalid: { borderColor: palette.danger[300] },
  errorLine: { marginTop: spacing.xs },
  keptLine: { minHeight: spacing.lg },
});
