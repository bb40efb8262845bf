/*
 * A header button with a fixed icon, size and label, which leaves the action to its caller and
 * keeps a margin on its left.
 */
import { StyleSheet } from 'react-native';
import { MeatballsVerticalFilled, spacing, TouchableIcon } from '#/designsystem';

export function MoreActionsIcon({ onPress }: { onPress: () => void }) {
  return (
    <TouchableIcon
      accessibilityLabel="More actions"
      Icon={MeatballsVerticalFilled}
      size={24}
      onPress={onPress}
      style={styles.icon}
    />
  );
}

const styles = StyleSheet.create({ icon: { marginLeft: spacing.md } });
