import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar, Flag, openActionsBottomSheet, spacing } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import type { ChatUser } from '../client/types';
import { useChatClient } from '../connection';
import { openProfileBottomSheet } from '../model';
import { confirmReport } from './moderation';

const Size = 36;
export const AvatarColumnWidth = Size + spacing.xs;

type Props = { user: ChatUser; messageId: string; isShown: boolean };

/** Beside other members' messages: the picture at the end of a group, and its room above that. */
export function CustomMessageAvatar({ user, messageId, isShown }: Props) {
  const { chatClient } = useChatClient();
  if (!chatClient) return null;
  if (!isShown) return <View style={styles.column} />;

  const handleReportUser = () => confirmReport(chatClient, messageId, 'user');
  function openProfileView() {
    keyboard.dismiss();
    openProfileBottomSheet(user.id, {
      meatballOnPress: () =>
        openActionsBottomSheet([{ Icon: Flag, text: 'Report user', onPress: handleReportUser }]),
    });
  }

  return (
    <Pressable
      role="button"
      aria-label={`Profile of ${user.name ?? 'the sender'}`}
      hitSlop={{ top: spacing.xxs, bottom: spacing.xxs, left: spacing.xxs }}
      onPress={openProfileView}
      style={styles.column}
    >
      <Avatar key={user.avatarUrl} isRound size={Size} name={user.name} avatarUrl={user.avatarUrl} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ column: { width: AvatarColumnWidth } });
