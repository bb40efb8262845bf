import { StyleSheet } from 'react-native';
import { spacing, Text } from '#/designsystem';

export function BotMessage({ text }: { text: string }) {
  return (
    <Text size="sm" contrast="low" style={styles.line}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 18, marginTop: spacing.xxs } });
