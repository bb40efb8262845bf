/*
 * Shows the two texts of a song and binds them to the form that owns the control. The description
 * is required and the lyrics are not, so the description alone decides here whether the form is
 * valid.
 */
import { useController, type Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormErrorMessage } from '#/core/forms/FormErrorMessage';
import { PencilPaperOutlined, spacing } from '#/designsystem';
import { FeatherOutlined } from '../components/icons';
import { Input, MaxInputLength } from '../components/Input';
import { boxStyle, LineColor } from './boxStyle';
import type { StudioFormValues } from './formValues';

export function SongFields({ control }: { control: Control<StudioFormValues> }) {
  // An empty text breaks this rule too. The form then counts as invalid, which disables the button
  // that submits it, and the message appears below the input.
  const { field: description, formState } = useController({
    control,
    name: 'description',
    rules: { required: 'Description is required' },
  });
  const { field: lyrics } = useController({ control, name: 'lyrics' });
  // "as const" keeps 'done' a literal type; as a plain string it would no longer fit a property
  // that takes certain words.
  const common = {
    multiline: true,
    maxLength: MaxInputLength,
    returnKeyType: 'done',
    containerStyle: styles.input,
  } as const;

  // Both values are undefined until something is typed, so an empty text stands in to keep the
  // inputs controlled.
  return (
    <View style={styles.box}>
      <View style={styles.description}>
        <Input
          {...common}
          accessibilityLabel="Description"
          icon={PencilPaperOutlined}
          placeholder="Describe what your song is …"
          value={description.value ?? ''}
          onChangeText={description.onChange}
        />
        <FormErrorMessage errors={formState.errors} name="description" />
      </View>
      <View style={styles.lyrics}>
        <Input
          {...common}
          accessibilityLabel="Lyrics"
          icon={FeatherOutlined}
          placeholder="Lyrics (optional)"
          value={lyrics.value ?? ''}
          onChangeText={lyrics.onChange}
        />
      </View>
    </View>
  );
}

/**
 * The description gets about two thirds of the height and the lyrics one third, while the box
 * stays between 200 and 383.
 */
const styles = StyleSheet.create({
  box: { ...boxStyle, flex: 1, minHeight: 200, maxHeight: 383 },
  description: { flex: 2, padding: spacing.sm, borderBottomWidth: 1, borderColor: LineColor },
  lyrics: { flex: 1, padding: spacing.sm },
  input: { flex: 1 },
});
