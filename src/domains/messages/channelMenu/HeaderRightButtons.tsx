import { StyleSheet, View } from 'react-native';
import { spacing, TouchableIcon, VideoChatOutlined } from '#/designsystem';
import { headerEdgeInset } from '#/platform/header';
import type { Channel } from '../client/types';
import { useChannelState, useChatClient } from '../connection';
import { useChannelPermissionsQuery } from '../model';
import { useSessionRoomUrl } from '../sessions/useSessionRoomUrl';
import { useStartSession } from '../sessions/useStartSession';
import { ChannelDetailMenuButton } from './ChannelDetailMenuButton';

type Props = { channel: Channel };

export function HeaderRightButtons({ channel }: Props) {
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  const isMember = useChannelState(channel, ({ members }) => currentUserId in members);
  // What somebody may do is asked when they have become a member, and not before.
  return isMember ? <MemberButtons channel={channel} /> : null;
}

function MemberButtons({ channel }: Props) {
  const { permissions } = useChannelPermissionsQuery(channel);
  return (
    <View style={styles.row}>
      {permissions.canStartSession && <StartNewRoomButton channel={channel} />}
      <ChannelDetailMenuButton channel={channel} permissions={permissions} />
    </View>
  );
}

function StartNewRoomButton({ channel }: Props) {
  const { startMessagesSession } = useSessionRoomUrl();
  const { isStarting, startSession } = useStartSession(() => startMessagesSession(channel.id));
  return (
    <TouchableIcon
      accessibilityLabel="Start a session"
      Icon={VideoChatOutlined}
      size={24}
      disabled={isStarting}
      onPress={startSession}
      style={[styles.video, isStarting && styles.busy]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: headerEdgeInset },
  video: { marginRight: spacing.xxs },
  busy: { opacity: 0.4 },
});
