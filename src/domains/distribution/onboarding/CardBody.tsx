import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckCircleFilled, palette, spacing, Text } from '#/designsystem';

export const CardParagraph = ({ children }: PropsWithChildren) => (
  <Text color={palette.neutral[300]} style={styles.text}>
    {children}
  </Text>
);

export function CardBody({ items }: { items: { main: string; secondary?: string }[] }) {
  return items.map(({ main, secondary }) => (
    <View key={main} style={styles.row}>
      <CheckCircleFilled size={24} color={palette.neutral[50]} />
      <View style={styles.lines}>
        <Text color={palette.neutral[0]} style={styles.text}>
          {main}
        </Text>
        {!!secondary && <CardParagraph>{secondary}</CardParagraph>}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  lines: { flex: 1, gap: spacing.xxs },
  text: { fontSize: 16, lineHeight: 22 },
});
