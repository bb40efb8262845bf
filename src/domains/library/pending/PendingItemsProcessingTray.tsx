import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { IconRowContainer } from '#/core/rows';
import {
  Button,
  CheckCircleFilled,
  fadeIn,
  InfoFilled,
  LibraryIconSize,
  LoadingIndicator,
  palette,
  spacing,
  Text,
} from '#/designsystem';
import { usePendingLibraryItemsStoreContext } from './PendingLibraryItemsStoreContext';
import type { PendingLibraryItemsStore } from './usePendingLibraryItemsStore';

function summarize({
  hasItemsInProgress,
  hasItemsFailed,
  sumOfItemsInProgress,
}: PendingLibraryItemsStore['state']) {
  if (hasItemsInProgress) {
    return { text: `Processing (${sumOfItemsInProgress})`, icon: <LoadingIndicator size={30} /> };
  }
  if (hasItemsFailed) {
    return { text: 'Failed items', icon: <InfoFilled size={LibraryIconSize} color={palette.danger[500]} /> };
  }
  return { text: 'Done', icon: <CheckCircleFilled size={LibraryIconSize} /> };
}

export function PendingItemsProcessingTray() {
  const { state, actions } = usePendingLibraryItemsStoreContext();
  if (!state.hasPendingItems) return null;

  const { text, icon } = summarize(state);
  return (
    <Animated.View style={[styles.tray, fadeIn(300)]}>
      <IconRowContainer>{icon}</IconRowContainer>
      <Text aria-live="polite" numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Button
        title="View details"
        size="sm"
        variant="ghost"
        isRounded
        onPress={actions.onPendingItemProcessingTrayCTA}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tray: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.md },
  text: { flex: 1 },
});
