import { StyleSheet, View } from 'react-native';
import { BarGround, spacing, Text } from '#/designsystem';

/** Stands in place of the composer, and says why. */
export function InputNotice({ text }: { text: string }) {
  return (
    <View role="status" style={styles.box}>
      <BarGround />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: spacing.md },
  text: { textAlign: 'center' },
});
