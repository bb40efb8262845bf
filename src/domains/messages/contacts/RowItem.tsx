import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text, TouchableBackgroundColor, type IconComponent } from '#/designsystem';

type Props = { title: string; subtitle?: string; Icon?: IconComponent; onPress?: () => void };

export function RowItem({ title, subtitle, Icon, onPress }: Props) {
  const content = (
    <>
      {Icon && (
        <View style={styles.disc}>
          <Icon size={24} color={palette.neutral[50]} />
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1}>{title}</Text>
        {!!subtitle && (
          <Text size="sm" contrast="low" numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <TouchableBackgroundColor
      onPress={() => onPress()}
      pressedColor={palette.neutral[800]}
      style={styles.row}
    >
      {content}
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[700],
  },
  texts: { flex: 1 },
});
