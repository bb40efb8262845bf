/*
 * Lays out the form for a new song and hands its values to the store's createStudioJob. The
 * template owns the form, and the field components write into it through the control they are
 * given. Loading and upload progress come back from the store. Builds differ: the model parameters
 * need a development build, the test player and the list of projects a local one.
 */
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, OsKeyboardAvoidingView, spacing, Text } from '#/designsystem';
import { Config } from '#/foundation/config';
import type { StudioFormValues } from './formValues';
import { ModelFields } from './ModelFields';
import { SongFields } from './SongFields';
import { StudioProjectsList } from './StudioProjectsList';
import type { StudioHomeScreenStore } from './useStudioHomeScreenStore';

export function StudioHomeScreenTemplate({ store }: { store: StudioHomeScreenStore }) {
  const { actions } = store;
  const { isLoading, uploadProgress } = store.state.createStudioJob;
  // Checks run with each change of a field, so errors do not wait for a submit.
  const { control, handleSubmit, formState } = useForm<StudioFormValues>({ mode: 'onChange' });
  // The inset is added to the bottom padding, so the last button can scroll clear of the system's
  // bar.
  const { bottom } = useSafeAreaInsets();

  // With "handled", a tap on a button works while the keyboard is open instead of just closing it.
  // handleSubmit calls the action only with valid values. The upload row shows once progress is
  // above 0, and 0.354 reads as 35%. Comparing with 0 matters: a bare 0 would be rendered as text
  // outside a Text, which React Native refuses.
  return (
    <OsKeyboardAvoidingView style={styles.screen}>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, { paddingBottom: spacing.md + bottom }]}
      >
        <View style={styles.heading}>
          <Text role="heading" size="lg" style={styles.title}>
            Create
          </Text>
          <Text size="md" contrast="low">
            What song do you have in mind?
          </Text>
        </View>
        <SongFields control={control} />
        {Config.isDevBuild && <ModelFields control={control} />}
        <Button
          title="Create"
          variant="secondary"
          isRounded
          isDisabled={!formState.isValid}
          isLoading={isLoading}
          onPress={handleSubmit((values) => actions.createStudioJob(values))}
        />
        {uploadProgress > 0 && (
          <View style={styles.upload}>
            <Text style={styles.percent}>Uploading... {Math.round(uploadProgress * 100)}%</Text>
            <Button title="Cancel" variant="subtle" size="sm" onPress={actions.cancelUploadAudioReference} />
          </View>
        )}
        {Config.isLocalBuild && (
          <View style={styles.footer}>
            <Button title="Debug feature -- Test Player" onPress={actions.goToTestPlayer} />
            <Text size="lg">Current projects:</Text>
            <StudioProjectsList store={store} />
          </View>
        )}
      </ScrollView>
    </OsKeyboardAvoidingView>
  );
}

/**
 * The column fills the width up to 520 and is centred beyond that. Digits of equal width keep the
 * Cancel button from jittering as the percentage counts up.
 */
const styles = StyleSheet.create({
  screen: { alignSelf: 'stretch' },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    gap: spacing.md,
    padding: spacing.md,
  },
  heading: { alignItems: 'center' },
  title: { fontWeight: '700' },
  upload: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
  percent: { fontVariant: ['tabular-nums'] },
  footer: { gap: spacing.md },
});
