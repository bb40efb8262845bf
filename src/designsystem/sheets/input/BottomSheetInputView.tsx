import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../buttons';
import { Text } from '../../text';
import { spacing } from '../../tokens';
import { BottomSheetTextInput } from './BottomSheetTextInput';

type Props = {
  title: string;
  input: { value: string; setValue: (text: string) => void; placeholder?: string };
  button: { text: string; handleOnPress: () => void };
  isLoading?: boolean;
  inputError?: string;
};

export function BottomSheetInputView({ title, input, button, isLoading, inputError }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Never negative, or a tall navigation bar would cover the button, and so would the keyboard.
  const marginBottom = bottom ? Math.max(spacing.lg - bottom, spacing.xs) : spacing.md;
  const isDisabled = Boolean(inputError) || !input.value;
  return (
    <>
      <Text size="lg" role="heading">
        {title}
      </Text>
      <View style={styles.form}>
        <BottomSheetTextInput
          autoFocus
          shouldPreserveInputErrorHeight
          editable={!isLoading}
          placeholder={input.placeholder}
          value={input.value}
          onChangeText={input.setValue}
          onSubmitEditing={() => !isDisabled && !isLoading && button.handleOnPress()}
          inputError={inputError}
        />
      </View>
      <View style={{ marginBottom }}>
        <Button
          isRounded
          size="sm"
          title={button.text}
          isLoading={isLoading}
          isDisabled={isDisabled}
          onPress={() => button.handleOnPress()}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: spacing.md },
  button: { marginTop: spacing.sm },
});
