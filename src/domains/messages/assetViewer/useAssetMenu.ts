/*
 * Builds the action sheet for one asset of a channel, with an entry that adds it to the library
 * and one that downloads it. The returned flag and the function that opens the sheet rest on the
 * same permission.
 */
import { useApolloClient } from '@apollo/client/react';
import { ChatAsset, DownloadProgress, useDownload } from '#/core/download';
import { LibraryOutlined, openActionsBottomSheet } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import type { ChannelPermissions } from '../openChannel';
import { useAddAssetToLibrary } from './useAddAssetToLibrary';

export function useAssetMenu(channelId?: string, permissions?: ChannelPermissions) {
  const client = useApolloClient();
  const { downloadFile } = useDownload();
  const { addAssetToLibrary } = useAddAssetToLibrary();
  // Permissions that haven't arrived count as a refusal.
  const canDisplayAssetMenu = permissions?.canDownloadFiles ?? false;

  function displayActionSheetForAsset(assetId: string, name?: string) {
    // Checked again here, so a caller that ignores the flag opens nothing. Both actions also need
    // the channel's ID.
    if (!canDisplayAssetMenu || !channelId) return;
    keyboard.dismiss();
    openActionsBottomSheet([
      {
        text: 'Add to library',
        Icon: LibraryOutlined,
        onPress: () => addAssetToLibrary({ assetId, channelId }),
      },
      {
        text: 'Download',
        Icon: DownloadProgress,
        onPress: () => downloadFile(new ChatAsset(assetId, channelId, client), name),
      },
    ]);
  }
  return { canDisplayAssetMenu, displayActionSheetForAsset };
}
