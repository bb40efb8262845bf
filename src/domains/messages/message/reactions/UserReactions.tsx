/*
 * Lists who reacted to a message and with what, one row for each reaction, sorted by kind as
 * groupReactions returns them.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar, spacing, Text } from '#/designsystem';
import type { ChatMessage, ChatUser } from '../../client/types';
import { groupReactions } from './reactions';
import { ReactionWrapper } from './ReactionWrapper';

/**
 * The user can be missing from a reaction; the picture then gets neither name nor image address.
 */
const CustomMessageUserReactionsAvatar = ({ user }: { user?: ChatUser }) => (
  <Avatar isRound size={36} name={user?.name} avatarUrl={user?.avatarUrl} />
);

/**
 * Rows come from the reactions held, not from the count: a group counted as 12 with 10 held gives
 * 10 rows. The key includes the type because one person may appear under several kinds.
 */
export function UserReactions({ message }: { message: ChatMessage }) {
  return groupReactions(message).flatMap(({ type, icon, reactions }) =>
    reactions.map(({ user_id, user }) => (
      <View key={`${type}-${user_id}`} accessible style={styles.row}>
        <CustomMessageUserReactionsAvatar user={user} />
        <Text numberOfLines={1} style={styles.name}>
          {user?.name}
        </Text>
        <ReactionWrapper icon={icon} height={20} />
      </View>
    )),
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xl,
  },
  name: { flex: 1 },
});
