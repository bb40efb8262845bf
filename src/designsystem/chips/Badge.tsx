import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';

const { neutral, primary, secondary, warning, danger } = palette;

const Colors = {
  default: { color: neutral[200], backgroundColor: neutral[700] },
  inverted: { color: neutral[900], backgroundColor: neutral[0] },
  primary: { color: primary[300], backgroundColor: 'rgba(50, 203, 203, 0.24)' },
  secondary: { color: neutral[200], backgroundColor: secondary[700] },
  warning: { color: warning[200], backgroundColor: 'rgba(239, 198, 3, 0.32)' },
  danger: { color: danger[300], backgroundColor: neutral[700] },
};

export type BadgeVariant = keyof typeof Colors;

export type BadgeProps = {
  text?: string;
  variant?: BadgeVariant;
  icon?: IconComponent;
  /** Strikes `text` through and follows it, as a new price follows the old one. */
  strikethroughText?: string;
  isRounded?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

function Pill({
  text,
  variant = 'default',
  icon: Icon,
  strikethroughText,
  isRounded = true,
  containerStyles,
  textStyles,
}: BadgeProps) {
  const { color, backgroundColor } = Colors[variant];
  const gap = strikethroughText ? spacing.xxs : Icon ? 2 : 0;
  return (
    <View style={[styles.pill, { backgroundColor, gap, borderRadius: isRounded ? 99 : 5 }, containerStyles]}>
      {Icon && <Icon size={16} color={color} />}
      <Text size="sm" color={color} style={[styles.text, textStyles, !!strikethroughText && styles.struck]}>
        {text}
      </Text>
      {!!strikethroughText && (
        <Text size="sm" color={color} style={[styles.text, textStyles]}>
          {strikethroughText}
        </Text>
      )}
    </View>
  );
}

export const Badge = memo(Pill);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 24,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
  },
  text: { lineHeight: 16 },
  struck: { textDecorationLine: 'line-through' },
});
