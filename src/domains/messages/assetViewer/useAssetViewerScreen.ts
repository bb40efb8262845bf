/*
 * Works out what the viewer of one chat asset shows: deleted, ready, loading or failed. It joins
 * two sources, the query for the asset and the state on the asset's card in the channel's
 * messages. Chat events make it ask the query again, and the order of the checks at the end
 * decides which status wins.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { updatePlayerAfterDelete, type PlayerItem } from '#/core/player';
import { settled } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { ChatFileKind } from '#/identity/schema.generated';
import type { Attachment, Channel } from '../client/types';
import { useChannelEvent, useChannelState, useChatClient, useChatEvent } from '../connection';
import { AttachmentStates, AttachmentTypes, ChannelEvents } from '../constants';
import { useLeaveWithChannel, type ViewedAsset } from '../openChannel';
import type { AssetViewerParams } from '../params';
import { ChatAssetByIdWithFilesQuery } from './assetViewer.generated';

function useSelectedChannel({ channelType, channelId }: AssetViewerParams) {
  // Undefined while there is no chat client, which keeps the screen in its loading status.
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

/**
 * An asset without a stream address still gets an item, with an empty url.
 */
const playerItemOf = ({ id, name, streamUrl, files }: ViewedAsset, channelId: string): PlayerItem => ({
  id,
  url: streamUrl ?? '',
  title: name ?? '',
  waveformUrl: files?.find(({ kind }) => kind === ChatFileKind.Waveform)?.url ?? undefined,
  // Lets the player ask for a new address when this one has expired.
  chatAssetItem: { channelId, chatAssetId: id },
});

/**
 * An annotation with the same asset ID doesn't count as the asset's card, so its state is never
 * taken for the file's.
 */
const isCardOf =
  (id: string) =>
  ({ assetId, type }: Attachment) =>
    assetId === id && type !== AttachmentTypes.TavroAnnotation;

/** The query doesn't tell a file that is still processed from one that will never play. Its card does. */
const useStateOnCard = (channel: Channel | undefined, assetId: string) =>
  useChannelState(
    channel,
    ({ timeline }) =>
      timeline.messages.flatMap(({ attachments }) => attachments).find(isCardOf(assetId))?.state,
  );

export function useAssetViewerScreen(params: AssetViewerParams) {
  const { channelId, chatAssetId } = params;
  const { selectedChannel: channel } = useSelectedChannel(params);
  const stateOnCard = useStateOnCard(channel, chatAssetId);
  const { data, loading, refetch } = useQuery(ChatAssetByIdWithFilesQuery, {
    variables: { channelId, chatAssetId },
    // What the cache holds may be from before the file was processed, or deleted.
    fetchPolicy: 'cache-and-network',
  });
  const asset = data?.chatAssetById ?? undefined;
  // A new failure comes back as the query's state.
  const retry = () => settled(refetch());
  // Once there is a stream address, an update gives no reason for another request.
  useChannelEvent(channel, ChannelEvents.MessageUpdatedEvent, ({ message }) => {
    if (message?.attachments.some(isCardOf(chatAssetId)) && !asset?.streamUrl) void retry();
  });
  // Another message may still show the file.
  useChannelEvent(channel, 'message.deleted', ({ message }) => {
    // Asks even when the file is playable, because the asset may have gone with its message. The
    // query then answers null.
    if (message?.attachments.some(isCardOf(chatAssetId))) void retry();
  });
  // An update sent while the connection was down may have been missed.
  useChatEvent('connection.recovered', () => {
    if (!asset?.streamUrl) void retry();
  });
  // Null counts only after loading, since the cache may answer before the network. Undefined is no
  // deletion: it means there is no answer, and ends as failed.
  const isDeleted = stateOnCard === AttachmentStates.Deleted || (!loading && data?.chatAssetById === null);
  useEffect(() => {
    if (isDeleted) void updatePlayerAfterDelete([{ assetId: chatAssetId }]);
  }, [isDeleted, chatAssetId]);
  useLeaveWithChannel(channel);
  useResetStoresStateOnBackButtonPress({ shouldNotResetChat: true });

  // Comes first, as the query may still hold the asset from before its deletion.
  if (isDeleted) return { status: 'deleted', channel, asset } as const;
  // Stands before the loading check, so an asset from the cache shows while the network is still
  // asked.
  if (channel && asset) {
    // A failed state alone isn't enough: a file with a stream address stays playable.
    const isUnplayable = !asset.streamUrl && stateOnCard === AttachmentStates.Failed;
    const playerItem = playerItemOf(asset, channelId);
    return { status: 'ready', channel, asset, playerItem, isUnplayable } as const;
  }
  if (!channel || loading) return { status: 'loading', channel, asset } as const;
  return { status: 'failed', channel, asset, retry } as const;
}

/**
 * Derived from the returns above, so a check of the status tells whether playerItem or retry is
 * there.
 */
export type AssetViewerState = ReturnType<typeof useAssetViewerScreen>;
