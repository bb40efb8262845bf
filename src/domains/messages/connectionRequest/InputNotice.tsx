import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';

/** Stands in place of the composer, and says why. */
export function InputNotice({ text }: { text: string }) {
  return (
    <View role="status" style={styles.box}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: spacing.md, backgroundColor: palette.neutral[900] },
  text: { textAlign: 'center' },
});
