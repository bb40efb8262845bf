import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActiveTrackPlayer } from '#/core/player';
import { Loading } from '#/designsystem';
import { AnalyticsApplication } from '#/foundation/analytics';
import type { Channel, ChatMessage } from '../client/types';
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
  useChannelPermissionsQuery,
  useDisableInputConnectionRequest,
  useSetProfileBottomSheetData,
} from '../model';
import { useOwnChannel } from './useOwnChannel';

export type MessagesChannelContentProps = Pick<
  ComponentProps<typeof ComposerProvider>,
  'handleSendMessage'
> & {
  /** Shown in place of the channel's own, oldest first. */
  messages?: readonly ChatMessage[];
  shouldHidePlayer?: boolean;
  shouldHideNewContactInfo?: boolean;
  shouldHideInput?: boolean;
  EmptyStateIndicator?: ComponentType;
};

type Props = MessagesChannelContentProps & { channel: Channel };

/** Drawing the list at once would make the screen stutter as it slides in. */
const HoldBackMs = 100;

export function MessagesChannelContent(settings: MessagesChannelContentProps) {
  const channel = useOwnChannel();
  useSetProfileBottomSheetData();
  if (!channel) return null;
  return (
    <ComposerProvider key={channel.cid} channel={channel} handleSendMessage={settings.handleSendMessage}>
      <ChannelPermissionsProvider />
      <Layout {...settings} channel={channel} />
    </ComposerProvider>
  );
}

function Layout(props: Props) {
  const { channel, shouldHidePlayer, shouldHideInput, handleSendMessage } = props;
  // Not from the store, which starts loading again for every screen that opens above this one.
  const { loading, permissions, isFrozen, canWrite } = useChannelPermissionsQuery(channel);
  const awaitsConnection = useDisableInputConnectionRequest() && !handleSendMessage;
  const [isHeldBack, setIsHeldBack] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsHeldBack(false), HoldBackMs);
    return () => clearTimeout(timer);
  }, []);

  if (loading) return <Loading />;
  const hasInputArea = !shouldHideInput && permissions.canAddComment;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{!isHeldBack && <ChannelMessages {...props} canWrite={canWrite} />}</View>
      {!shouldHidePlayer && <ActiveTrackPlayer analyticsApplication={AnalyticsApplication.Messages} />}
      {hasInputArea && (awaitsConnection ? <MessageInputDisableReason isDisabled /> : <CustomMessageInput />)}
      {!shouldHideInput && isFrozen && <InputNotice text="You can’t send messages in this conversation" />}
    </View>
  );
}

function ChannelMessages(props: Props & { canWrite: boolean }) {
  const { channel, messages, canWrite, shouldHideNewContactInfo, EmptyStateIndicator } = props;
  const ownChannel = messages ? undefined : channel;
  const timeline = useTimeline(ownChannel);
  const handlers = useMessageHandlers(channel, { isInThread: false, canWrite });
  useReadChannel(ownChannel);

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
