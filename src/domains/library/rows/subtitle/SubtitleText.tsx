import { StyleSheet } from 'react-native';
import { Text } from '#/designsystem';

export function SubtitleText({ text }: { text: string }) {
  return (
    <Text size="sm" contrast="low" numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  );
}

// A browser would shrink the two blanks between a master's words to one.
const keepBlanks = { whiteSpace: 'pre' };

const styles = StyleSheet.create({ text: { flexShrink: 1, ...keepBlanks } });
