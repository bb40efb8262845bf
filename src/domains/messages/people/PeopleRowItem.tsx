import { StyleSheet, View } from 'react-native';
import { Avatar, palette, spacing, Text, TouchableBackgroundColor } from '#/designsystem';

type Props = {
  title: string;
  subtitle?: string | null;
  avatarUrl?: string | null;
  onPress?: () => unknown;
  onPressDisabled?: boolean;
};

export function PeopleRowItem({ title, subtitle, avatarUrl, onPress, onPressDisabled }: Props) {
  return (
    <TouchableBackgroundColor
      disabled={onPressDisabled}
      onPress={() => onPress?.()}
      pressedColor={onPress ? palette.neutral[800] : 'transparent'}
      style={styles.row}
    >
      <Avatar key={avatarUrl} name={title} avatarUrl={avatarUrl} size={36} isRound />
      <View style={styles.texts}>
        <Text numberOfLines={1}>{title}</Text>
        {!!subtitle && (
          <Text size="sm" contrast="low" numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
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
  texts: { flex: 1 },
});
