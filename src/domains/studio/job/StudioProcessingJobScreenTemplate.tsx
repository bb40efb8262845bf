/*
 * Shows the wait for a studio job as a picture, a status text and a cancel button, or an error
 * view in their place. It keeps no state of the job itself: the store decides what is seen and
 * receives the presses.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PreparingPicture } from '#/core/components/PreparingPicture';
import { Button, GenericErrorView, spacing, Text, useBreakpoint } from '#/designsystem';
import type { StudioProcessingJobScreenStore } from './useStudioProcessingJobScreenStore';

export function StudioProcessingJobScreenTemplate({ store }: { store: StudioProcessingJobScreenStore }) {
  const { state, computed, actions } = store;
  // Half of `height` caps the picture: at 360 it is 180, while at 800 the cap of 400 leaves the
  // 220 or 260 unchanged.
  const { isBreakpointMatch, height } = useBreakpoint();
  // Retry leads home, as the store has no action that runs the job again.
  if (computed.hasError) return <GenericErrorView onPressRetry={actions.goToHome} />;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        {/* On a turned phone the picture makes room for the only way out. */}
        <PreparingPicture size={Math.min(isBreakpointMatch('sm') ? 220 : 260, height / 2)} />
        <Text role="status">Processing...</Text>
        <Button
          title="Cancel"
          variant="ghost"
          size="sm"
          isRounded
          isLoading={state.cancel.isLoading}
          onPress={actions.cancel}
          style={styles.cancel}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` lets the column fill the scroll view, so short content is centred and taller content
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch' },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.jb },
  cancel: { minWidth: 88, minHeight: 44 },
});
