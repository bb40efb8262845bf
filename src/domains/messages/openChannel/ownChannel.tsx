import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useLayoutEffect, type PropsWithChildren } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { Channel, ChatMessage } from '../client/types';
import { useChannelState, useChatClient } from '../connection';
import { resetAssetStore, setAsset, type ViewedAsset } from './assetStore';
import { describeChannel } from './channelInformation';
import { chatStore } from './chatStore';
import { useChannelPermissionsQuery } from './useChannelPermissionsQuery';

function useOwnValues(channel: Channel) {
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  // Most changes of a channel are only messages, and nothing here tells of those.
  const { members, ...data } = useChannelState(channel, ({ members, data }) => ({
    members,
    name: data.name,
    description: data.description,
    image: data.image,
    projectId: data.projectId,
  }));
  const described = describeChannel({ type: channel.type, data, state: { members } }, currentUserId);
  return { channel, currentUserId, ...described, ...useChannelPermissionsQuery(channel) };
}

export type OwnChannel = ReturnType<typeof useOwnValues>;

/** For what is drawn outside the provider although it belongs to its screen, as a header is. */
export const OwnChannelContext = createContext<OwnChannel | undefined>(undefined);

/** The channel of the screen around a piece, with all that the screen shows of it. */
export function useOwnChannel() {
  const own = use(OwnChannelContext);
  if (!own) throw new Error('A piece of a channel needs an OwnChannelProvider around it');
  return own;
}

type Props = PropsWithChildren<{ channel: Channel; thread?: ChatMessage; asset?: ViewedAsset }>;

/**
 * Hands its channel down to all that a screen draws. What lies outside the screens (sheets, the player's menu, a
 * screen that opens above) reads the stores, which the screen in front fills here.
 */
export function OwnChannelProvider({ channel, thread, asset, children }: Props) {
  const own = useOwnValues(channel);
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    if (!isFocused) return;
    const { currentUserId } = own;
    chatStore
      .setChannel({ channel, currentUserId })
      .catch((error: unknown) =>
        log.warn('Failed to open a channel', EventIds.LoadGetStreamChannelError, error),
      );
  }, [isFocused, channel, own]);

  useLayoutEffect(() => {
    if (!isFocused) return;
    // The last thread stays, since a browser can go forward to its screen again.
    if (thread) chatStore.setThread(thread);
    if (asset) setAsset(asset);
    else resetAssetStore();
  }, [isFocused, thread, asset]);

  return <OwnChannelContext value={own}>{children}</OwnChannelContext>;
}
