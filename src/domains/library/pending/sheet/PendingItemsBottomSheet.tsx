import { useWindowDimensions } from 'react-native';
import { BottomSheetKeys, BottomSheetModal } from '#/designsystem';
import { closePendingItemsBottomSheet } from '../pendingItemsBottomSheetStore';
import { usePendingLibraryItemsStoreContext } from '../PendingLibraryItemsStoreContext';
import { ClearAllFailedButton, FooterHeight } from './ClearAllFailedButton';
import { PendingLibraryList } from './PendingLibraryList';

export function PendingItemsBottomSheet() {
  const { state } = usePendingLibraryItemsStoreContext();
  const { height } = useWindowDimensions();
  const hasRows = state.workInProgressItems.length > 0;

  return (
    <BottomSheetModal
      uniqueKey={BottomSheetKeys.PENDING_ITEMS}
      accessibilityLabel="Pending items"
      isVisible={state.isBottomSheetVisible}
      onDismiss={closePendingItemsBottomSheet}
      snapPoints={hasRows ? [0.4 * height, 0.62 * height] : [0.4 * height]}
      Footer={hasRows ? ClearAllFailedButton : undefined}
      isScrollable
    >
      <PendingLibraryList footerHeight={hasRows ? FooterHeight : 0} />
    </BottomSheetModal>
  );
}
