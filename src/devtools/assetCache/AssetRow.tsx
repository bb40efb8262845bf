import { StyleSheet, View } from 'react-native';
import { Button, Text, spacing } from '#/designsystem';
import type { SimpleAsset } from './SimpleAsset';

type Props = { asset: SimpleAsset; lastUse: string; onUse: () => unknown; onDelete: () => unknown };

export const AssetRow = ({ asset, lastUse, onUse, onDelete }: Props) => (
  <View role="group" aria-label={asset.id} style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.id}>{asset.id}</Text>
      <Text size="sm" contrast="low">
        Size: {asset.sizeInBytes} bytes
      </Text>
      <Text size="sm" contrast="low">
        Last used: {lastUse}
      </Text>
    </View>
    <View style={styles.buttons}>
      <Button size="sm" variant="secondary" title="Use" onPress={onUse} />
      <Button size="sm" variant="secondary" title="Delete" onPress={onDelete} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
    borderWidth: 1,
    borderColor: '#e0e0e0',
    borderRadius: 4,
  },
  texts: { flex: 1 },
  id: { fontWeight: '700' },
  buttons: { minWidth: 80, gap: spacing.xs },
});
