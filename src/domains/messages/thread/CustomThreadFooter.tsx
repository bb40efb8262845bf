/*
 * Draws the message a thread hangs on, then a divider with its reply count. ThreadViewerScreen
 * hands it to the message list as the beginning, with the same handlers that the replies get.
 */
import { StyleSheet, View } from 'react-native';
import { spacing } from '#/designsystem';
import type { ChatMessage } from '../client/types';
import { getReplyCountText } from '../message/CustomMessageReplies';
import type { MessageHandlers } from '../message/handlers';
import { Message } from '../message/Message';
import { SeparatorWithText } from './SeparatorWithText';

export function CustomThreadFooter({ parent, handlers }: { parent: ChatMessage; handlers: MessageHandlers }) {
  return (
    <View style={styles.footer}>
      <Message message={parent} endsGroup handlers={handlers} />
      <SeparatorWithText text={getReplyCountText(parent.reply_count)} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { paddingTop: spacing.md } });
