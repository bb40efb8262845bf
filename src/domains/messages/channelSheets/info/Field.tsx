import type { PropsWithChildren } from 'react';
import { useController, type UseControllerProps } from 'react-hook-form';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { FormErrorMessage } from '#/core/forms/FormErrorMessage';
import { BottomSheetTextInput, spacing, Text } from '#/designsystem';
import type { ChannelInfoValues } from './useEditChannel';
import { useFormLayout } from './useFormLayout';

export function Field({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View style={{ gap: useFormLayout().inField }}>
      <Text size="sm" contrast="low">
        {label}
      </Text>
      {children}
    </View>
  );
}

type InputProps = Pick<UseControllerProps<ChannelInfoValues>, 'control' | 'name' | 'rules'> &
  Pick<TextInputProps, 'placeholder' | 'multiline'> & { label: string; height?: number };

export function InputField({ control, name, rules, label, height, ...input }: InputProps) {
  const { field, formState } = useController({ control, name, rules });
  return (
    <Field label={label}>
      <View>
        <BottomSheetTextInput
          {...input}
          accessibilityLabel={label}
          editable={!formState.isSubmitting}
          value={field.value}
          onChangeText={field.onChange}
          extraStyles={[styles.input, input.multiline && styles.lines, { height }]}
        />
        <FormErrorMessage errors={formState.errors} name={name} style={styles.error} />
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  input: { marginTop: 0 },
  lines: { textAlignVertical: 'top' },
  // The input ends with a gap of its own.
  error: { marginTop: -spacing.xxs },
});
