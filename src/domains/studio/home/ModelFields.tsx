/*
 * Lets a developer pick the model and, for the one model that takes it, a reference file. Both
 * values live in the form that owns the control, and what is shown follows from them, so this
 * component keeps no state.
 */
import { useController, type Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ButtonGroup, spacing, Text } from '#/designsystem';
import { StudioModelType } from '#/identity/schema.generated';
import { boxStyle, LineColor } from './boxStyle';
import type { StudioFormValues } from './formValues';
import { FileSelector } from './reference/FileSelector';

const Models = [
  { displayValue: 'Mock', element: StudioModelType.Mock, isDefault: true },
  { displayValue: 'Alternative 1', element: StudioModelType.Alternative1 },
];

export function ModelFields({ control }: { control: Control<StudioFormValues> }) {
  const { field: model } = useController({ control, name: 'modelType' });
  const { field: reference } = useController({ control, name: 'audioReferenceFile' });
  // While no model has been chosen the value is undefined, and the selector stays hidden.
  const takesReference = model.value === StudioModelType.Alternative1;

  // Choosing Alternative 1 again leaves the reference file in the form as it is.
  function choose(modelType: StudioModelType) {
    model.onChange(modelType);
    // The selector goes and forgets its file, which must not be sent unseen.
    if (modelType !== StudioModelType.Alternative1) reference.onChange(undefined);
  }

  // The box has a fixed height, which grows from 110 to 160 when the selector's row appears.
  return (
    <View style={[boxStyle, { height: takesReference ? 160 : 110 }]}>
      <View style={styles.choice}>
        <Text contrast="low">DEV - Model parameters</Text>
        <ButtonGroup elements={Models} onSelect={choose} />
      </View>
      {takesReference && (
        <View style={styles.reference}>
          <FileSelector onFileSelected={reference.onChange} />
        </View>
      )}
    </View>
  );
}

/**
 * The choice takes what the row of 60 leaves over.
 */
const styles = StyleSheet.create({
  choice: { flex: 1, justifyContent: 'center', gap: spacing.xs, paddingHorizontal: spacing.sm },
  reference: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderTopWidth: 1,
    borderColor: LineColor,
  },
});
