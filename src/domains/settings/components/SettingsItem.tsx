import { StyleSheet } from 'react-native';
import { Text, TouchableBackgroundColor, palette, spacing, type IconComponent } from '#/designsystem';

type Props = { title: string; Icon: IconComponent; onPress: () => unknown };

export const SettingsItem = ({ title, Icon, onPress }: Props) => (
  <TouchableBackgroundColor
    defaultColor={palette.neutral[900]}
    pressedColor={palette.neutral[800]}
    onPress={onPress}
    style={styles.row}
  >
    <Icon />
    <Text>{title}</Text>
  </TouchableBackgroundColor>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    marginBottom: spacing.sm,
    borderRadius: 12,
  },
});
