/*
 * Shows a project's settings: a name field with a Save button, and rows that export or delete the
 * project. The form starts from the name in the store and holds what is typed until Save hands it
 * to `updateProject`. While the store is loading only the view is replaced; the form lives on.
 */
import { useController, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormErrorMessage } from '#/core/forms/FormErrorMessage';
import { NameRules } from '#/core/forms/nameRules';
import {
  Button,
  FolderPlusOutlined,
  Loading,
  OsKeyboardAvoidingView,
  palette,
  spacing,
  Text,
  TouchableBackgroundColor,
  Trash,
  type IconComponent,
} from '#/designsystem';
import { Input, MaxInputLength } from '../../components/Input';
import type { StudioSettingsPanelStore } from './useStudioSettingsPanelStore';

/**
 * `text` is what is seen, `label` what a screen reader announces.
 */
type RowProps = { text: string; label: string; Icon: IconComponent; color: string; onPress: () => unknown };

/**
 * The row is 32 high and `hitSlop` adds 6 above and below, so an area 44 high takes the touch.
 * `onPress` is called without arguments, which keeps the press event away from the store's
 * actions.
 */
function ActionRow({ text, label, Icon, color, onPress }: RowProps) {
  return (
    <TouchableBackgroundColor
      accessibilityLabel={label}
      hitSlop={6}
      onPress={() => onPress()}
      style={styles.row}
    >
      <Icon size={24} color={color} />
      <Text color={color}>{text}</Text>
    </TouchableBackgroundColor>
  );
}

export function StudioSettingsPanelTemplate({
  store: { state, actions },
}: {
  store: StudioSettingsPanelStore;
}) {
  // Above the loading view, so that a rename that fails keeps what was typed.
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    values: { name: state.project?.name ?? '' },
  });
  // Because the form is given `values`, it takes over the project's name when that arrives or
  // changes; until then the field is empty.
  const { field } = useController({ control, name: 'name', rules: NameRules });
  // React Hook Form keeps up only those parts of `formState` that a render reads. With the mode
  // `onChange` both follow each keystroke, so Save reacts while typing.
  const { errors, isValid } = formState;
  // With 'Song' stored, typing 'Song ' is no change and Save stays disabled. Without a project the
  // stored name is undefined and differs from any text, so then only `isValid` holds Save back.
  const isChanged = field.value.trim() !== state.project?.name;
  // This return has to stay below the hooks, which React needs in the same order at every render.
  if (state.isLoading) return <Loading text="Loading" />;

  // With taps set to `handled`, a press on Save reaches the button while the keyboard is open,
  // instead of only closing the keyboard.
  return (
    <OsKeyboardAvoidingView style={styles.panel}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text size="md" contrast="low" style={styles.label}>
          Name
        </Text>
        <Input
          accessibilityLabel="Name"
          value={field.value}
          onChangeText={field.onChange}
          onBlur={field.onBlur}
          returnKeyType="done"
          autoCapitalize="sentences"
          maxLength={MaxInputLength}
          containerStyle={styles.nameBox}
          style={styles.name}
        />
        <FormErrorMessage errors={errors} name="name" style={styles.error} />
        <Button
          title="Save"
          accessibilityLabel="Save"
          isRounded
          isDisabled={!isChanged || !isValid}
          onPress={handleSubmit(({ name }) => actions.updateProject(name))}
          style={styles.save}
        />
        <View style={styles.more}>
          <Text size="md" contrast="low">
            More...
          </Text>
          <ActionRow
            text="Export as WAV"
            label="Export"
            Icon={FolderPlusOutlined}
            color={palette.neutral[100]}
            onPress={actions.exportProject}
          />
          <ActionRow
            text="Delete project"
            label="Delete"
            Icon={Trash}
            color={palette.danger[700]}
            onPress={actions.deleteProject}
          />
        </View>
      </ScrollView>
    </OsKeyboardAvoidingView>
  );
}

/**
 * `nameBox` has a fixed height, and `textAlignVertical` centres the text in it on Android.
 */
const styles = StyleSheet.create({
  panel: { width: '100%' },
  content: { padding: spacing.md },
  label: { marginBottom: spacing.sm },
  nameBox: {
    height: 48,
    borderWidth: 1,
    borderRadius: spacing.sm,
    borderColor: palette.neutral[600],
    backgroundColor: palette.neutral[900],
  },
  name: { paddingHorizontal: spacing.sm, textAlignVertical: 'center' },
  error: { marginTop: spacing.xxs },
  save: { marginVertical: spacing.jb },
  more: { gap: spacing.xl },
  row: { height: 32, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
});
