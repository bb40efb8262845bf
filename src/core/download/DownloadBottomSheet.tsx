import { BottomSheetKeys, BottomSheetModal } from '#/designsystem';
import { DownloadBottomSheetView } from './DownloadBottomSheetView';
import { closeDownloadBottomSheet, useDownloadStore } from './downloadStore';

export function DownloadBottomSheet() {
  const { isVisible } = useDownloadStore();
  return (
    <BottomSheetModal
      uniqueKey={BottomSheetKeys.DOWNLOAD}
      isVisible={isVisible}
      onDismiss={closeDownloadBottomSheet}
      blockClosingBottomSheet
    >
      <DownloadBottomSheetView />
    </BottomSheetModal>
  );
}
