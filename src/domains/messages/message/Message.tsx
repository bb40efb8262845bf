/*
 * Lays out one message. A bot's message becomes a centred line of text with its time; another
 * sender's gets a body row and, below it, the failure notice, the reactions and the reply line.
 * Whether the message is the viewer's own is worked out once and then decides the side, the
 * picture and the alignment of the parts. What a press does comes from the handlers, and the reply
 * line is left out when they have no openThread, as inside a thread.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { palette, spacing, Text, WarningFilled } from '#/designsystem';
import { formatLatestMessageDateAsTime } from '#/foundation/text';
import type { ChatMessage } from '../client/types';
import { BotMessage } from '../messageText/BotMessage';
import { isTavroBotUser, useOwnChannel } from '../openChannel';
import { AvatarColumnWidth, CustomMessageAvatar } from './CustomMessageAvatar';
import { CustomMessageContent } from './CustomMessageContent';
import { CustomMessageReplies } from './CustomMessageReplies';
import { getBotMessage } from './getBotMessage';
import type { MessageHandlers } from './handlers';
import { ReactionList } from './reactions/ReactionList';

type Props = { message: ChatMessage; endsGroup: boolean; handlers: MessageHandlers };

export function Message({ message, endsGroup, handlers }: Props) {
  // The bot's line is a component of its own, so its channel hook runs just for bot messages and
  // this early return skips no hook.
  if (isTavroBotUser(message.user)) return <BotLine message={message} />;

  // As long as the current user is unknown, a message with a sender id counts as someone else's
  // and stands on the left.
  const isOwn = message.user.id === handlers.currentUserId;
  return (
    <View style={[styles.message, isOwn ? styles.own : styles.other]}>
      <View style={styles.body}>
        {!isOwn && <CustomMessageAvatar user={message.user} messageId={message.id} isShown={endsGroup} />}
        <CustomMessageContent message={message} isRightAlignment={isOwn} handlers={handlers} />
      </View>
      <View style={isOwn ? styles.belowOwn : styles.belowOther}>
        {message.status === 'failed' && <NotSent onPress={() => handlers.openMenu(message)} />}
        <ReactionList message={message} isRightAlignment={isOwn} handlers={handlers} />
        {handlers.openThread && (
          <CustomMessageReplies message={message} onPress={() => handlers.openThread?.(message)} />
        )}
      </View>
    </View>
  );
}

function BotLine({ message }: { message: ChatMessage }) {
  const { firstMemberName, channelTitle } = useOwnChannel();
  // May be undefined, for instance when nobody is mentioned. The template below then starts with a
  // space, which trim removes, and the time stands alone.
  const text = getBotMessage(message, firstMemberName, channelTitle);
  // A line never breaks inside the time.
  const time = formatLatestMessageDateAsTime(message.created_at).replace(' ', '\u00a0');
  return (
    <View style={styles.message}>
      <BotMessage isCentred text={`${text ?? ''} ${time}`.trim()} />
    </View>
  );
}

/**
 * A press opens the message menu, from which a failed message can be edited or deleted. The live
 * region lets a screen reader announce the failure without interrupting.
 */
function NotSent({ onPress }: { onPress: () => void }) {
  return (
    <Pressable role="button" hitSlop={spacing.sm} onPress={onPress} style={styles.notSent}>
      <WarningFilled size={16} color={palette.danger[300]} />
      <Text size="sm" color={palette.danger[300]} aria-live="polite">
        Not sent
      </Text>
    </Pressable>
  );
}

/**
 * belowOther is indented by the picture's column, so reactions and replies start under the text
 * and not under the picture. Own messages have no such column and need no indent.
 */
const styles = StyleSheet.create({
  message: { paddingHorizontal: spacing.md, paddingBottom: spacing.xxs },
  own: { alignItems: 'flex-end' },
  other: { alignItems: 'flex-start' },
  body: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
  belowOwn: { alignItems: 'flex-end', maxWidth: '100%' },
  belowOther: { alignItems: 'flex-start', maxWidth: '100%', paddingLeft: AvatarColumnWidth },
  notSent: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, paddingTop: spacing.xxs },
});
