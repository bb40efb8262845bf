import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  CloseOutlined,
  LoadingIndicator,
  palette,
  spacing,
  Text,
  TouchableBackgroundColor,
} from '#/designsystem';
import { usePendingLibraryItemsStoreContext } from '../PendingLibraryItemsStoreContext';

export const FooterHeight = 52;

export function ClearAllFailedButton() {
  const { state, actions } = usePendingLibraryItemsStoreContext();
  const { bottom } = useSafeAreaInsets();
  if (!state.hasPendingItems) return null;

  const label = state.hasItemsInProgress ? 'Cancel all' : 'Clear all';
  const isBusy = state.isCancelingAllInProgress;
  return (
    <View style={[styles.footer, { paddingBottom: bottom }]}>
      <TouchableBackgroundColor
        aria-label={label}
        aria-busy={isBusy}
        disabled={isBusy}
        pressedColor={palette.neutral[800]}
        onPress={actions.cancelAll}
        style={styles.button}
      >
        {isBusy ? (
          <LoadingIndicator size={20} />
        ) : (
          <>
            <CloseOutlined size={24} color={palette.neutral[100]} />
            <Text>{label}</Text>
          </>
        )}
      </TouchableBackgroundColor>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderTopColor: palette.neutral[700] },
  button: {
    height: FooterHeight - 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
});
