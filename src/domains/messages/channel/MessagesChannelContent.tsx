/*
 * Lays out an open channel: its messages, the player, and the input or a reason for its absence.
 * The outer component sets up the composer and the permissions, Layout decides which parts appear,
 * and ChannelMessages reads the timeline and draws the list. The channel comes from useOwnChannel,
 * not from the props. A caller may pass messages of its own, which then replace the timeline.
 */
import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActiveTrackPlayer } from '#/core/player';
import { Loading, useIsRoomScarce } from '#/designsystem';
import { AnalyticsApplication } from '#/foundation/analytics';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import type { ChatMessage } from '../client/types';
import { ComposerProvider } from '../composer/ComposerProvider';
import { CustomMessageInput } from '../composer/CustomMessageInput';
import { useReadChannel, useTimeline } from '../connection';
import { InputNotice } from '../connectionRequest/InputNotice';
import { MessageInputDisableReason } from '../connectionRequest/MessageInputDisableReason';
import { NewContactInfo } from '../connectionRequest/NewContactInfo';
import { useMessageHandlers } from '../message/useMessageHandlers';
import { MessageList } from '../messageList/MessageList';
import {
  ChannelPermissionsProvider,
  useDisableInputConnectionRequest,
  useOwnChannel,
  useSetProfileBottomSheetData,
} from '../openChannel';

type Props = Pick<ComponentProps<typeof ComposerProvider>, 'handleSendMessage'> & {
  /** Shown in place of the channel's own, oldest first. */
  messages?: readonly ChatMessage[];
  shouldHidePlayer?: boolean;
  shouldHideNewContactInfo?: boolean;
  shouldHideInput?: boolean;
  EmptyStateIndicator?: ComponentType;
};

/** Drawing the list at once would make the screen stutter as it slides in. */
const HoldBackMs = 100;

/**
 * The key makes another channel mount the composer and the layout afresh, so no state kept in them
 * passes from one conversation to the next.
 */
export function MessagesChannelContent(props: Props) {
  const { channel } = useOwnChannel();
  useSetProfileBottomSheetData();
  return (
    <ComposerProvider key={channel.cid} handleSendMessage={props.handleSendMessage}>
      <ChannelPermissionsProvider />
      <Layout {...props} />
    </ComposerProvider>
  );
}

function Layout(props: Props) {
  const { shouldHidePlayer, shouldHideInput, handleSendMessage } = props;
  const { loading, permissions, isFrozen } = useOwnChannel();
  // A caller that handles sending itself isn't held up by a connection request. The hook has to
  // stay on the left of &&, or it would be skipped on some draws, which React doesn't allow.
  const awaitsConnection = useDisableInputConnectionRequest() && !handleSendMessage;
  const isRoomScarce = useIsRoomScarce();
  const [isHeldBack, setIsHeldBack] = useState(true);

  // The timer starts on mounting, even while the loading sign is shown. A channel that takes
  // longer than 100 ms to load therefore gets its list without a further wait.
  useEffect(() => {
    const timer = setTimeout(() => setIsHeldBack(false), HoldBackMs);
    return () => clearTimeout(timer);
  }, []);

  if (loading) return <Loading />;
  // Without the right to comment, neither the input nor the connection reason appears. The notice
  // for a frozen channel doesn't depend on that right.
  const hasInputArea = !shouldHideInput && permissions.canAddComment;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{!isHeldBack && <ChannelMessages {...props} />}</View>
      {!shouldHidePlayer && !isRoomScarce && (
        <ActiveTrackPlayer analyticsApplication={AnalyticsApplication.Messages} />
      )}
      {hasInputArea && (awaitsConnection ? <MessageInputDisableReason isDisabled /> : <CustomMessageInput />)}
      {!shouldHideInput && isFrozen && <InputNotice text="You can’t send messages in this conversation" />}
    </View>
  );
}

function ChannelMessages({ messages, shouldHideNewContactInfo, EmptyStateIndicator }: Props) {
  const { channel } = useOwnChannel();
  // Given messages leave useTimeline without a channel and the list without older pages. The
  // channel itself still goes to useReadChannel and the list.
  const ownChannel = messages ? undefined : channel;
  const timeline = useTimeline(ownChannel);
  const handlers = useMessageHandlers({ isInThread: false });
  useReadChannel(channel, useViewedAsset()?.id);

  // Messages already at hand are drawn even before the timeline counts as loaded, so the loading
  // sign appears only when there is nothing to show.
  if (ownChannel && !timeline.isLoaded && !timeline.messages.length) return <Loading />;
  return (
    <MessageList
      channel={channel}
      messages={messages ?? timeline.messages}
      hasOlder={!messages && timeline.hasOlder}
      handlers={handlers}
      beginning={!shouldHideNewContactInfo && <NewContactInfo />}
      EmptyStateIndicator={EmptyStateIndicator}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
