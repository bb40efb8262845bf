/*
 * Frames a message's quote and text in a bubble, on the right or left as the caller decides, and
 * hands the press handlers on to MessageText.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CommonBorderRadius, isLargeScreen, palette } from '#/designsystem';
import type { ChatMessage } from '../client/types';
import { MessageText } from './MessageText';
import { QuotedMessage } from './QuotedMessage';

export type MessageTextProps = {
  message: ChatMessage;
  isRightAlignment: boolean;
  onLongPress?: () => void;
  onPressMention?: (userId: string) => void;
};

export function MessageBubble({ message, isRightAlignment, ...presses }: MessageTextProps) {
  const { text, quoted_message, mentioned_users } = message;
  // The hook has to stay above the early return, so that each render calls the same hooks. A large
  // screen 1000 wide allows a bubble of 500, other screens 250.
  const { width } = useWindowDimensions();
  // Text of nothing but spaces counts as none, so no empty bubble appears, but a quote alone is
  // enough for one.
  if (!text.trim() && !quoted_message) return null;
  return (
    <View
      style={[
        styles.bubble,
        isRightAlignment ? styles.own : styles.other,
        { maxWidth: isLargeScreen ? width / 2 : 250 },
      ]}
    >
      <QuotedMessage quoted_message={quoted_message} />
      <MessageText text={text} mentioned={mentioned_users} {...presses} />
    </View>
  );
}

/**
 * The smaller bottom corner lies on the side the bubble is aligned to.
 */
const styles = StyleSheet.create({
  bubble: { marginTop: 2, paddingHorizontal: 14, borderRadius: CommonBorderRadius.md },
  own: {
    alignSelf: 'flex-end',
    backgroundColor: palette.secondary[400],
    borderBottomRightRadius: CommonBorderRadius.sm,
  },
  other: {
    alignSelf: 'flex-start',
    backgroundColor: palette.neutral[800],
    borderBottomLeftRadius: CommonBorderRadius.sm,
  },
});
