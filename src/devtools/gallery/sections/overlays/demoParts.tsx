/*
 * Small pieces that the overlay demos share: a button, 5000 names and a row to show one.
 */
import { StyleSheet, View } from 'react-native';
import { Button, spacing, Text, type ButtonProps } from '#/designsystem';

/**
 * The caller's props are spread last, so they win over these defaults.
 */
export const DemoButton = (props: ButtonProps) => <Button isRounded size="sm" variant="ghost" {...props} />;

export const tracks = Array.from({ length: 5000 }, (_, index) => `Take ${index + 1}`);

export const TrackRow = ({ name }: { name: string }) => (
  <View testID="take-row" style={styles.row}>
    <Text>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 62, justifyContent: 'center', paddingHorizontal: spacing.md },
});
