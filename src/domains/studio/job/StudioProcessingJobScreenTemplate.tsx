import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PreparingPicture } from '#/core/components/PreparingPicture';
import { Button, GenericErrorView, spacing, Text, useBreakpoint } from '#/designsystem';
import type { StudioProcessingJobScreenStore } from './useStudioProcessingJobScreenStore';

export function StudioProcessingJobScreenTemplate({ store }: { store: StudioProcessingJobScreenStore }) {
  const { state, computed, actions } = store;
  const { isBreakpointMatch } = useBreakpoint();
  if (computed.hasError) return <GenericErrorView onPressRetry={actions.goToHome} />;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <View style={styles.column}>
        <PreparingPicture size={isBreakpointMatch('sm') ? 220 : 260} />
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
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { maxWidth: 520, alignItems: 'center', gap: spacing.jb },
  cancel: { minWidth: 88, minHeight: 44 },
});
