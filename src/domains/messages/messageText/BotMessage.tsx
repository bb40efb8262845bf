/*
 * Draws a bot's text as a small, low-contrast line, passing it on unparsed, so that markup shows
 * as typed.
 */
import { StyleSheet } from 'react-native';
import { spacing, Text } from '#/designsystem';

export function BotMessage({ text, isCentred }: { text: string; isCentred?: boolean }) {
  return (
    <Text size="sm" contrast="low" style={[styles.line, isCentred && styles.centred]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { lineHeight: 18, marginTop: spacing.xxs },
  centred: { textAlign: 'center' },
});
