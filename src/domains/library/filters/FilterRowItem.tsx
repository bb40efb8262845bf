import { StyleSheet } from 'react-native';
import {
  palette,
  RadioButton,
  spacing,
  Text,
  TouchableBackgroundColor,
  type IconComponent,
} from '#/designsystem';

type Props = { text: string; isSelected: boolean; onPress: () => void; Icon?: IconComponent };

export function FilterRowItem({ text, isSelected, onPress, Icon }: Props) {
  return (
    <TouchableBackgroundColor
      accessibilityRole="radio"
      aria-checked={isSelected}
      pressedColor={palette.neutral[800]}
      onPress={onPress}
      style={styles.row}
    >
      {Icon && <Icon size={spacing.xl} color={palette.neutral[50]} />}
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <RadioButton isSelected={isSelected} />
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    minHeight: 44,
    paddingHorizontal: spacing.lg,
  },
  text: { flex: 1 },
});
