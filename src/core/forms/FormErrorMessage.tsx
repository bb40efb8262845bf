import type { FieldErrors, FieldValues } from 'react-hook-form';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { palette, Text } from '#/designsystem';

const Height = 16;

type Props<Values extends FieldValues> = {
  errors: FieldErrors<Values>;
  name: keyof Values & string;
  style?: StyleProp<ViewStyle>;
};

/** The line under a field. It keeps its height while it is empty, so that an error moves nothing. */
export function FormErrorMessage<Values extends FieldValues>({ errors, name, style }: Props<Values>) {
  const message = errors[name]?.message;
  return (
    <View style={[styles.line, style]}>
      {typeof message === 'string' && (
        <Text role="alert" size="sm" color={palette.danger[300]} numberOfLines={1} style={styles.text}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { height: Height }, text: { lineHeight: Height } });
