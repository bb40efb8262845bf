/*
 * Shows the header's menu button for a track, if the channel's permissions give it a menu. The
 * channel is read from context, so whoever renders this has to provide it.
 */
import { StyleSheet, View } from 'react-native';
import { MoreActionsIcon } from '#/core/navigators/MoreActionsIcon';
import { headerEdgeInset } from '#/platform/header';
import { useOwnChannel } from '../openChannel';
import { useAssetMenu } from './useAssetMenu';

export function AssetNavBarRightButtons({ assetId, name }: { assetId: string; name?: string }) {
  const { channel, permissions } = useOwnChannel();
  const { canDisplayAssetMenu, displayActionSheetForAsset } = useAssetMenu(channel.id, permissions);
  // Without a menu the whole row goes, and its margin with it.
  if (!canDisplayAssetMenu) return null;
  return (
    <View style={styles.row}>
      <MoreActionsIcon onPress={() => displayActionSheetForAsset(assetId, name)} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginRight: headerEdgeInset } });
