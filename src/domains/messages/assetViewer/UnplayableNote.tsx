import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text, WarningFilled } from '#/designsystem';

/** In place of the player, for a recording whose processing has failed. */
export const UnplayableNote = () => (
  <View style={styles.row}>
    <WarningFilled size={24} color={palette.danger[300]} />
    <Text>This file can’t be played</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.md },
});
