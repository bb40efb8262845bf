import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import type { PlayerItem } from '#/core/player';
import { settled } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { ChatFileKind } from '#/identity/schema.generated';
import { useChannelEvent, useChatClient, useChatEvent } from '../connection';
import { ChannelEvents } from '../constants';
import { useLeaveWithChannel, type ViewedAsset } from '../openChannel';
import type { AssetViewerParams } from '../params';
import { ChatAssetByIdWithFilesQuery } from './assetViewer.generated';

function useSelectedChannel({ channelType, channelId }: AssetViewerParams) {
  const selectedChannel = useChatClient().chatClient?.channel(channelType, channelId);
  useEffect(() => {
    selectedChannel
      ?.watch()
      .catch((error: unknown) =>
        log.warn('Failed to watch a channel', EventIds.LoadGetStreamChannelError, error),
      );
  }, [selectedChannel]);
  return { selectedChannel };
}

const playerItemOf = ({ id, name, streamUrl, files }: ViewedAsset, channelId: string): PlayerItem => ({
  id,
  url: streamUrl ?? '',
  title: name ?? '',
  waveformUrl: files?.find(({ kind }) => kind === ChatFileKind.Waveform)?.url ?? undefined,
  // Lets the player ask for a new address when this one has expired.
  chatAssetItem: { channelId, chatAssetId: id },
});

export function useAssetViewerScreen(params: AssetViewerParams) {
  const { channelId, chatAssetId } = params;
  const { selectedChannel: channel } = useSelectedChannel(params);
  const { data, loading, refetch } = useQuery(ChatAssetByIdWithFilesQuery, {
    variables: { channelId, chatAssetId },
    // What the cache holds may be from before the file was processed, or deleted.
    fetchPolicy: 'cache-and-network',
  });
  const asset = data?.chatAssetById ?? undefined;
  // A new failure comes back as the query's state.
  const retry = () => settled(refetch());
  useChannelEvent(channel, ChannelEvents.MessageUpdatedEvent, ({ message }) => {
    const isAboutAsset = message?.attachments.some(({ assetId }) => assetId === chatAssetId);
    if (isAboutAsset && !asset?.streamUrl) void retry();
  });
  useChatEvent('connection.recovered', () => {
    if (!asset?.streamUrl) void retry();
  });
  useLeaveWithChannel(channel);
  useResetStoresStateOnBackButtonPress({ shouldNotResetChat: true });

  if (channel && asset)
    return { status: 'ready', channel, asset, playerItem: playerItemOf(asset, channelId) } as const;
  if (!channel || loading) return { status: 'loading', channel, asset } as const;
  return { status: 'failed', channel, asset, retry } as const;
}

export type AssetViewerState = ReturnType<typeof useAssetViewerScreen>;
