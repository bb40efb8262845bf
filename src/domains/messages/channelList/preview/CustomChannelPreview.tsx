import { StyleSheet, View } from 'react-native';
import { Avatar, palette, spacing, Text, TouchableBackgroundColor } from '#/designsystem';
import { formatLatestMessageDate } from '#/foundation/text';
import { AvatarGroup } from '../../channel/AvatarGroup';
import type { Channel } from '../../client/types';
import { useChannelState, useChatClient } from '../../connection';
import { getChannelInformation } from '../../openChannel';
import { ChannelPreviewIcons } from './ChannelPreviewIcons';
import { getLastMessageText } from './getLastMessageText';

const AvatarSize = 36;

export function CustomChannelPreview({
  channel,
  onSelect,
}: {
  channel: Channel;
  onSelect?: (channel: Channel) => unknown;
}) {
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  const { data, members, latestMessage, isMuted, isUnread } = useChannelState(channel, (state) => ({
    data: state.data,
    members: state.members,
    latestMessage: state.latestMessage,
    isMuted: state.isMuted,
    isUnread: state.unreadCount > 0,
  }));
  const information = getChannelInformation({ type: channel.type, data, state: { members } }, currentUserId);
  const { displayedTitle, channelImage } = information;

  return (
    <TouchableBackgroundColor onPress={() => onSelect?.(channel)} style={styles.row}>
      {information.isOneChannelForNUsers ? (
        <AvatarGroup size={AvatarSize} usersList={information.avatarUrls} />
      ) : (
        <Avatar
          key={channelImage}
          size={AvatarSize}
          name={displayedTitle.result}
          avatarUrl={channelImage}
          isRound={!information.isProjectOrWorkChannel}
        />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1}>{displayedTitle.result}</Text>
        <Text size="sm" contrast="low" color={palette.neutral[isUnread ? 50 : 400]} numberOfLines={1}>
          {getLastMessageText({ ...information, latestMessage, currentUserId })}
        </Text>
      </View>
      <View style={styles.marks}>
        <ChannelPreviewIcons isHidden={!!data.hidden} isMuted={isMuted} isUnread={isUnread} />
        <Text size="sm" contrast="low" style={styles.date}>
          {formatLatestMessageDate((latestMessage ?? data).created_at)}
        </Text>
      </View>
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 64,
    paddingHorizontal: spacing.md,
    paddingVertical: 10,
  },
  texts: { flex: 1 },
  marks: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'flex-end' },
  date: { fontSize: 11, lineHeight: 20 },
});
