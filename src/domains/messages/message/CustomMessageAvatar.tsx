/*
 * Draws the sender's picture as a button that opens their profile, or an empty view when the
 * picture is not to be shown. Both outcomes use the same column style, so the messages of a group
 * keep one left edge.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar, spacing } from '#/designsystem';
import type { ChatUser } from '../client/types';
import { useOpenProfileView } from './useOpenProfileView';

const Size = 36;
/**
 * The picture's 36 plus one gap. Message.tsx indents what stands below a message by the same
 * width, so the two must change together.
 */
export const AvatarColumnWidth = Size + spacing.xs;

type Props = { user: ChatUser; messageId: string; isShown: boolean };

/** Beside other members' messages: the picture at the end of a group, and its room above that. */
export function CustomMessageAvatar({ user, messageId, isShown }: Props) {
  const openProfileView = useOpenProfileView(messageId);
  // Comes after the hook, which has to run whether or not the picture is shown.
  if (!isShown) return <View style={styles.column} />;

  return (
    <Pressable
      role="button"
      aria-label={`Profile of ${user.name ?? 'the sender'}`}
      hitSlop={{ top: spacing.xxs, bottom: spacing.xxs, left: spacing.xxs }}
      onPress={() => openProfileView(user.id)}
      style={styles.column}
    >
      <Avatar key={user.avatarUrl} isRound size={Size} name={user.name} avatarUrl={user.avatarUrl} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ column: { width: AvatarColumnWidth } });
