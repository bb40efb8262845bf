/*
 * Draws a small icon button that leaves the action to its caller and is announced to screen
 * readers as "More actions".
 */
import { StyleSheet } from 'react-native';
import { spacing, TouchableIcon } from '#/designsystem';
import { MeatballsVerticalFilled } from '../../icons';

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
