import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetScrollViewDynamicHeight,
  BottomSheetTextInput,
  Button,
  OrderedList,
  spacing,
  Text,
  useBottomSheetInputValueChange,
} from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import { inputBoxErrorMessage, inputBoxPlaceholder, inputBoxRegExps } from './albumAddress';
import { FindURLTooltipButton } from './FindURLTooltipButton';
import { useReleaseMigration } from './useReleaseMigration';

const Label = 'Enter Spotify or Apple Music release URL';
const SheetSettlesMs = 100;

const Steps = [
  "You won't lose your play counts and playlist inclusions.",
  "We'll import your ISRC to create a draft release.",
  "Then you'll need to add original audio files, complete missing information, and submit the release to our team.",
  'Once live, remove it from your previous distributor.',
];

/** Keeps the field and its button above the keyboard. */
function useScrollToEndWithKeyboard() {
  const scrollViewRef = useRef<BottomSheetScrollViewMethods>(null);
  useEffect(
    () =>
      keyboard.on('keyboardDidShow', () =>
        setTimeout(() => scrollViewRef.current?.scrollToEnd(), SheetSettlesMs),
      ),
    [],
  );
  return scrollViewRef;
}

function ReleaseMigrationContinueButton({
  isDisabled,
  dspReleaseUrl,
}: {
  isDisabled: boolean;
  dspReleaseUrl: string;
}) {
  const { onReleaseMigration, isLoading } = useReleaseMigration();
  return (
    <Button
      isRounded
      title="Continue"
      isDisabled={isDisabled}
      isLoading={isLoading}
      onPress={() => onReleaseMigration({ dspReleaseUrl })}
      style={styles.button}
    />
  );
}

/** `height` is the sheet's lower stop: on a small phone the button must be within reach of scrolling there too. */
export function ReleaseMigrationBottomSheetView({ height }: { height: number }) {
  const scrollViewRef = useScrollToEndWithKeyboard();
  const { bottom } = useSafeAreaInsets();
  const { onReleaseMigration, isLoading } = useReleaseMigration();
  const { inputValue, inputError, handleInputChange } = useBottomSheetInputValueChange({
    regExpList: inputBoxRegExps,
    validationErrorMessage: inputBoxErrorMessage,
  });
  const isDisabled = !inputValue || !!inputError;
  const submit = () => isDisabled || onReleaseMigration({ dspReleaseUrl: inputValue });

  return (
    <BottomSheetScrollViewDynamicHeight
      scrollViewRef={scrollViewRef}
      snapPoints={[height]}
      contentContainerStyle={{ paddingTop: spacing.xs, paddingBottom: bottom + spacing.md }}
    >
      <Text size="xl" role="heading">
        Import a release
      </Text>
      <Text style={styles.lead}>Easily migrate your releases from another distributor into TAVRO!</Text>
      <OrderedList data={Steps} />
      <View style={styles.labelRow}>
        <Text style={styles.label}>{Label}</Text>
        <FindURLTooltipButton />
      </View>
      <BottomSheetTextInput
        shouldPreserveInputErrorHeight
        accessibilityLabel={Label}
        placeholder={inputBoxPlaceholder}
        inputMode="url"
        autoCapitalize="none"
        autoCorrect={false}
        value={inputValue}
        inputError={inputError}
        editable={!isLoading}
        onChangeText={handleInputChange}
        onSubmitEditing={submit}
      />
      <ReleaseMigrationContinueButton isDisabled={isDisabled} dspReleaseUrl={inputValue} />
    </BottomSheetScrollViewDynamicHeight>
  );
}

const styles = StyleSheet.create({
  lead: { marginVertical: spacing.xs },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginTop: spacing.lg },
  label: { flex: 1 },
  button: { marginTop: spacing.xs },
});
