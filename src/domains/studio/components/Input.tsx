/*
 * A text field in a full-width row, with an optional icon in front. `containerStyle` goes to the
 * row and `style` to the field, as does whatever else a text input takes, `ref` included.
 */
import type { Ref } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { palette, spacing, type IconComponent } from '#/designsystem';
import { TextField } from '#/platform/textField';

export const MaxInputLength = 1000;

type Props = TextInputProps & {
  containerStyle?: StyleProp<ViewStyle>;
  icon?: IconComponent;
  ref?: Ref<TextInput>;
};

/**
 * `rest` is spread last, so a caller can override the placeholder colour, the clear button and the
 * keyboard type. `editable` is taken out because it also picks the text colour: shade 50, or the
 * placeholder's 500 when disabled.
 */
export function Input({ containerStyle, style, editable = true, icon: Icon, ...rest }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      {Icon && <Icon size={24} color={palette.neutral[50]} />}
      <TextField
        editable={editable}
        placeholderTextColor={palette.neutral[500]}
        clearButtonMode="never"
        keyboardType="default"
        style={[styles.input, { color: palette.neutral[editable ? 50 : 500] }, style]}
        {...rest}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    fontSize: 16,
    padding: spacing.xxs,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
