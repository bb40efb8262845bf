/*
 * Draws the card of an audio file, with a play control beside the title and the number of
 * comments. The control follows the attachment's state, while a press on the rest of the card
 * opens the asset viewer. The player item is built from the attachment at each render, so a
 * changed message changes the card without any state kept here.
 */
import { Pressable, StyleSheet } from 'react-native';
import { PlayPauseButton, type PlayerItem } from '#/core/player';
import { LoadingIndicator, palette, spacing, Text, WarningFilled } from '#/designsystem';
import { AnalyticsApplication, InteractionSource } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { pluralize } from '#/foundation/text';
import { AttachmentStates } from '../constants';
import { useOwnChannel } from '../openChannel';
import { CardRadius, CardWidth, type CardProps } from './card';
import { CardPressable } from './CardPressable';

const ControlSize = 32;

const analyticsInfo = {
  interactionSource: InteractionSource.AssetActionFeed,
  analyticsApplication: AnalyticsApplication.Messages,
};

/**
 * Failure is checked first, because a failed file may have no address either and would then seem
 * to load for ever.
 */
function PlayControl({ item, state }: { item: PlayerItem; state?: string }) {
  if (state === AttachmentStates.Failed)
    return <WarningFilled size={ControlSize} color={palette.danger[300]} title="This file can’t be played" />;
  // An address alone isn't enough, nor is the state. A missing state also gives the indicator.
  if (!item.url || state !== AttachmentStates.Available) return <LoadingIndicator size={ControlSize} />;
  return <PlayPauseButton item={item} size={ControlSize} iconSize={24} analyticsInfo={analyticsInfo} />;
}

export function AudioAttachment({ attachment, backgroundColor, onLongPress }: CardProps) {
  const { channel } = useOwnChannel();
  const { assetId, state, previewUrl = '', waveformUrl, annotationCount = 0 } = attachment;
  // Stands after the hook, so that the hook runs at each render. Without the ID neither the player
  // nor the viewer could tell which file is meant.
  if (!assetId) return null;

  const title = attachment.title ?? attachment.assetName ?? '';
  const item: PlayerItem = {
    id: assetId,
    url: previewUrl,
    title,
    waveformUrl,
    chatAssetItem: { channelId: channel.id, chatAssetId: assetId },
  };

  // Shared by both pressables below. A channel without an ID can't be opened in the viewer, so the
  // press is logged and goes nowhere.
  const openViewer = () => {
    if (!channel.id) return log.warn('Channel without ID for custom channel list', EventIds.ChannelWithoutId);
    navigate(ScreenName.AssetViewer, {
      channelId: channel.id,
      channelType: channel.type,
      chatAssetId: assetId,
      chatAssetTitle: title,
    });
  };

  // The outer pressable catches touches on the padding and the gap, the inner one is the button
  // that assistive tools find. Both need the same handlers, or the card would react differently
  // from spot to spot.
  return (
    // A screen reader gets two buttons side by side, not one inside the other.
    <Pressable
      testID="audio-card"
      accessible={false}
      tabIndex={-1}
      onPress={openViewer}
      onLongPress={onLongPress}
      style={[styles.card, { backgroundColor }]}
    >
      <PlayControl item={item} state={state} />
      <CardPressable onPress={openViewer} onLongPress={onLongPress} style={styles.texts}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
          {title}
        </Text>
        <Text size="sm" contrast="low">
          {pluralize({ value: annotationCount, one: 'comment', other: 'comments' })}
        </Text>
      </CardPressable>
    </Pressable>
  );
}

/**
 * The text column is the inner button, and minHeight keeps it at least 44 high however little text
 * it holds.
 */
const styles = StyleSheet.create({
  card: {
    width: CardWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: 10,
    paddingHorizontal: spacing.sm,
    borderRadius: CardRadius,
  },
  texts: { flex: 1, maxWidth: 200, minHeight: 44 },
  title: { fontWeight: '500' },
});
