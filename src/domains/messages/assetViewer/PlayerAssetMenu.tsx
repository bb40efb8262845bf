import { useEffect } from 'react';
import { offerChatAssetMenu } from '#/core/player/sheet/chatAssetMenu';
import { useChannelPermissionsFromStore } from '../openChannel';
import { useAssetMenu } from './useAssetMenu';

/** Gives the player sheet its menu for a chat's tracks, while the open channel allows downloads. */
export function PlayerAssetMenu() {
  const { channelId, permissions } = useChannelPermissionsFromStore();
  const { canDisplayAssetMenu, displayActionSheetForAsset } = useAssetMenu(channelId, permissions);
  useEffect(() => {
    offerChatAssetMenu(canDisplayAssetMenu ? displayActionSheetForAsset : undefined);
    return () => offerChatAssetMenu(undefined);
  }, [canDisplayAssetMenu, displayActionSheetForAsset]);
  return null;
}
