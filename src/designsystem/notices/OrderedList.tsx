import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text';
import { getTransparentColor, palette, spacing } from '../tokens';

type Props<Item> = { data: readonly Item[]; renderItem?: (item: Item, index: number) => ReactNode };

export function OrderedList<Item extends ReactNode>({ data, renderItem }: Props<Item>) {
  return (
    <View role="list" style={styles.list}>
      {data.map((item, index) => (
        <View key={index} role="listitem" style={styles.row}>
          <View style={styles.number}>
            <Text size="xs" color={palette.primary[500]} maxFontSizeMultiplier={1.5}>
              {index + 1}
            </Text>
          </View>
          {renderItem?.(item, index) || (
            <Text contrast="low" style={styles.text}>
              {item}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xs },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getTransparentColor(palette.primary[700], 0.24),
  },
  text: { flex: 1 },
});
