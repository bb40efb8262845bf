/*
 * Draws the line under a message that has been answered: a few participants' pictures, the number
 * of replies and the time since the message was updated. A press anywhere on the line goes to the
 * caller's callback.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar, palette, spacing, Text } from '#/designsystem';
import { pluralize } from '#/foundation/text';
import type { ChatMessage, ChatUser } from '../client/types';
import { timeSince } from './timeSince';

const MostAvatars = 3;

/**
 * A missing count reads as 0, so an optional field can be passed as it is.
 */
export const getReplyCountText = (count = 0) => pluralize({ value: count, one: 'reply', other: 'replies' });

export function CustomMessageReplies({ message, onPress }: { message: ChatMessage; onPress: () => void }) {
  // Ends here for a missing count as well as for 0.
  if (!message.reply_count) return null;
  return (
    <Pressable
      role="button"
      hitSlop={{ top: spacing.xxs, bottom: spacing.xs }}
      onPress={onPress}
      style={styles.line}
    >
      <CustomMessageRepliesAvatars participants={message.thread_participants} />
      <Text size="sm" color={palette.primary[500]} style={styles.count}>
        {getReplyCountText(message.reply_count)}
      </Text>
      <ThreadTimestamp date={message.updated_at} />
    </Pressable>
  );
}

/**
 * Takes the first three in the order given, so of five participants two stay unshown. Without a
 * list the row is drawn empty.
 */
function CustomMessageRepliesAvatars({ participants = [] }: { participants?: ChatUser[] }) {
  return (
    <View style={styles.avatars}>
      {participants.slice(0, MostAvatars).map(({ id, name, avatarUrl }) => (
        <Avatar key={id} isRound size={24} name={name} avatarUrl={avatarUrl} style={styles.avatar} />
      ))}
    </View>
  );
}

function ThreadTimestamp({ date }: { date?: string }) {
  if (!date) return null;
  return (
    <Text size="sm" contrast="low" style={styles.time}>
      {timeSince(date)}
    </Text>
  );
}

/**
 * Each picture is 24 wide with a right margin of -6, so the next one starts 18 further on and
 * overlaps it. The row's right padding of 6 makes up for the margin of the last one.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingTop: spacing.xs },
  avatars: { flexDirection: 'row', paddingRight: 6 },
  avatar: { marginRight: -6, outlineWidth: 2, outlineStyle: 'solid', outlineColor: palette.neutral[1000] },
  count: { fontWeight: '700' },
  time: { fontSize: 12 },
});
