import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  Badge,
  CommonBorderRadius,
  isSmallScreen,
  palette,
  RadioButton,
  spacing,
  Text,
} from '#/designsystem';

export const FormatRowItemHeight = 94;

type Props = {
  title: string;
  subtitle?: string;
  badgeText?: string;
  badgeVariant?: ComponentProps<typeof Badge>['variant'];
  isSelected: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

export function FormatRowItem({
  title,
  subtitle,
  badgeText,
  badgeVariant,
  isSelected,
  isDisabled,
  onPress,
}: Props) {
  const color = isDisabled ? palette.neutral[500] : undefined;
  return (
    <Pressable
      role="radio"
      testID="format-row"
      aria-checked={isSelected}
      disabled={isDisabled}
      style={[styles.card, isSelected && styles.selected]}
      onPress={onPress}
    >
      <View aria-hidden>
        <RadioButton isSelected={isSelected} isDisabled={isDisabled} />
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text size="lg" color={color} numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {!!badgeText && <Badge text={badgeText} variant={badgeVariant} textStyles={styles.badge} />}
        </View>
        <Text size="sm" contrast="low" color={color} numberOfLines={2}>
          {subtitle}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: isSmallScreen ? undefined : FormatRowItemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.md,
    borderWidth: 1,
    borderRadius: CommonBorderRadius.md,
    borderColor: palette.neutral[700],
  },
  selected: { backgroundColor: palette.neutral[800], borderColor: palette.neutral[400] },
  texts: { flex: 1, gap: spacing.xxs },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flex: 1, fontWeight: 'bold' },
  badge: { lineHeight: 17 },
});
