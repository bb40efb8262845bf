import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge, Text, palette, spacing, type BadgeProps } from '#/designsystem';

const PlanCard = ({ children }: PropsWithChildren) => <View style={styles.card}>{children}</View>;

const PlanTitle = ({ title, subtitle, badge }: { title: string; subtitle?: string; badge?: BadgeProps }) => (
  <View>
    <View style={styles.row}>
      <Text size="lg" style={styles.text}>
        {title}
      </Text>
      {badge && <Badge {...badge} />}
    </View>
    {!!subtitle && (
      <Text size="sm" contrast="low">
        {subtitle}
      </Text>
    )}
  </View>
);

const PlanRowWithBadge = ({ text, badgeText }: { text: string; badgeText: string }) => (
  <View accessible aria-label={`${text}: ${badgeText}`} style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    <Badge variant="primary" text={badgeText} />
  </View>
);

export const Plan = { Card: PlanCard, Title: PlanTitle, RowWithBadge: PlanRowWithBadge };

const styles = StyleSheet.create({
  card: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: spacing.sm,
    backgroundColor: palette.neutral[900],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flex: 1 },
});
