import { useWindowDimensions } from 'react-native';
import { BottomSheetModal } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import {
  closeReleaseMigrationBottomSheet,
  useReleaseMigrationBottomSheetStore,
} from './releaseMigrationBottomSheetStore';
import { ReleaseMigrationBottomSheetView } from './ReleaseMigrationBottomSheetView';

function onDismiss() {
  closeReleaseMigrationBottomSheet();
  keyboard.dismiss();
}

export function ReleaseMigrationBottomSheet() {
  const { sheet } = useReleaseMigrationBottomSheetStore();
  const { height } = useWindowDimensions();
  const snapPoints = [height * 0.85, height * 0.95];
  return (
    <BottomSheetModal
      {...sheet}
      isScrollable
      accessibilityLabel="Import a release"
      snapPoints={snapPoints}
      onDismiss={onDismiss}
    >
      <ReleaseMigrationBottomSheetView height={height * 0.85} />
    </BottomSheetModal>
  );
}
