/*
 * Shows a quoted message as a small box, with its author's name above one line of its text, which
 * is not parsed for markup. Without a quote it draws nothing, which lets MessageBubble include it
 * unconditionally.
 */
import { StyleSheet, View } from 'react-native';
import { CommonBorderRadius, palette, spacing, Text } from '#/designsystem';
import type { ChatMessage } from '../client/types';

export function QuotedMessage({ quoted_message }: Pick<ChatMessage, 'quoted_message'>) {
  if (!quoted_message) return null;
  return (
    <View style={styles.box}>
      <Text size="sm" style={styles.author}>
        {quoted_message.user?.name}
      </Text>
      <Text size="sm" numberOfLines={1}>
        {quoted_message.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: spacing.xs,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: CommonBorderRadius.sm,
    borderLeftWidth: 2,
    borderLeftColor: palette.neutral[400],
    backgroundColor: 'rgba(197, 205, 213, 0.32)',
  },
  author: { fontWeight: '500' },
});
