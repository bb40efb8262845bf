/*
 * Renders one onboarding card, with a glow behind its icon, title and subtitle. Its props are
 * typed as an entry of cards, so the data and the component change together.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TopRadialGradient, getTransparentColor, palette, spacing } from '#/designsystem';
import type { cards } from './cards';

/** The gradient takes hexadecimal colours, and must fade to its own colour, or it would pass through grey. */
function glowOf(rgba: string) {
  // Takes the numbers by position: 'rgba(164,103,241,0.2)' gives 164, 103, 241 and 0.2. Text
  // without numbers becomes opaque black.
  const [red = 0, green = 0, blue = 0, opacity = 1] = rgba.match(/[\d.]+/g)?.map(Number) ?? [];
  // 164, 103 and 241 become '#a467f1'. Padding keeps parts below 16 at two digits; the parts must
  // be whole numbers up to 255.
  const color = `#${[red, green, blue].map((part) => part.toString(16).padStart(2, '0')).join('')}`;
  return [getTransparentColor(color, opacity), getTransparentColor(color, 0)];
}

/**
 * The slider renders again whenever its current page changes; memo spares the cards, whose props
 * stay the same.
 */
export const GradientCard = memo(function GradientCard({
  title,
  subtitle,
  Icon,
  gradientColor,
  borderColor,
}: (typeof cards)[number]) {
  return (
    <View style={[styles.card, { borderColor }]}>
      <TopRadialGradient
        horizontalRadiusPercentage={71.25}
        verticalRadiusPercentage={100}
        colors={glowOf(gradientColor)}
      />
      <Icon size={spacing.jb} color={palette.neutral[50]} />
      <Text size="lg" style={styles.title}>
        {title}
      </Text>
      <Text contrast="low" style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
});

/**
 * Hiding the overflow clips the glow to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    borderWidth: 1,
    borderRadius: 25,
    overflow: 'hidden',
  },
  title: { marginTop: spacing.sm, marginBottom: spacing.xxs, fontWeight: '500', textAlign: 'center' },
  subtitle: { maxWidth: 280, textAlign: 'center' },
});
