import { StyleSheet } from 'react-native';
import { BottomSheetModal } from '#/designsystem';
import { useAssetPlayerV2BottomSheet } from './assetPlayerV2BottomSheetStore';
import { useChatAssetMenu } from './chatAssetMenu';
import { FullScreenPlayer, type FullScreenPlayerProps } from './FullScreenPlayer';

/** The item's summary and its menus lie on a higher floor, so whoever mounts the sheet brings them. */
export function AssetPlayerV2BottomSheet(props: FullScreenPlayerProps) {
  const { sheet, data: analyticsInfo } = useAssetPlayerV2BottomSheet();
  const chatAssetMenu = useChatAssetMenu();
  return (
    <BottomSheetModal
      {...sheet}
      accessibilityLabel="Player"
      isMaxHeight
      isMaxWidth
      enableContentPanningGesture={false}
      containerStyle={styles.sheet}
    >
      {analyticsInfo && <FullScreenPlayer {...chatAssetMenu} {...props} analyticsInfo={analyticsInfo} />}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ sheet: { paddingHorizontal: 0, paddingBottom: 0 } });
