import { useEffect } from 'react';
import { useCurrentItemFromStore } from '#/core/player';
import { offerChatAssetMenu } from '#/core/player/sheet/chatAssetMenu';
import type { ChatClient } from '../client/types';
import { useChatClient } from '../connection';
import { useChannelPermissionsQuery } from '../openChannel/useChannelPermissionsQuery';
import { useAssetMenu } from './useAssetMenu';

/** The player knows only the channel's id, which is unique across the types. */
function findKnownChannel(client: ChatClient, channelId: string) {
  const cid = Object.keys(client.state.channels).find((each) => each.endsWith(`:${channelId}`));
  return cid && client.channel(cid.slice(0, cid.indexOf(':')), channelId);
}

/** Gives the player sheet its menu for a chat's track, while the channel that it was played from allows downloads. */
export function PlayerAssetMenu() {
  const { chatClient } = useChatClient();
  const { channelId } = useCurrentItemFromStore().currentItem?.chatAssetItem ?? {};
  const channel = (chatClient && channelId && findKnownChannel(chatClient, channelId)) || undefined;
  const { permissions } = useChannelPermissionsQuery(channel);
  const { canDisplayAssetMenu, displayActionSheetForAsset } = useAssetMenu(channelId, permissions);
  useEffect(() => {
    offerChatAssetMenu(canDisplayAssetMenu ? displayActionSheetForAsset : undefined);
    return () => offerChatAssetMenu(undefined);
  }, [canDisplayAssetMenu, displayActionSheetForAsset]);
  return null;
}
