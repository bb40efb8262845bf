import { StyleSheet, View } from 'react-native';
import { spacing, TouchableIcon, VideoChatOutlined } from '#/designsystem';
import { headerEdgeInset } from '#/platform/header';
import { useOwnChannel } from '../openChannel';
import { useSessionRoomUrl } from '../sessions/useSessionRoomUrl';
import { useStartSession } from '../sessions/useStartSession';
import { ChannelDetailMenuButton } from './ChannelDetailMenuButton';

export function HeaderRightButtons() {
  const { channel, isCurrentUserChannelMember, arePermissionsKnown, permissions } = useOwnChannel();
  if (!isCurrentUserChannelMember || !arePermissionsKnown) return null;
  return (
    <View style={styles.row}>
      {permissions.canStartSession && <StartNewRoomButton channelId={channel.id} />}
      <ChannelDetailMenuButton channel={channel} permissions={permissions} />
    </View>
  );
}

function StartNewRoomButton({ channelId }: { channelId: string }) {
  const { startMessagesSession } = useSessionRoomUrl();
  const { isStarting, startSession } = useStartSession(() => startMessagesSession(channelId));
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
