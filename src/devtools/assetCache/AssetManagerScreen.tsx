import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, Text, palette, spacing } from '#/designsystem';
import { TextField } from '#/platform/textField';
import { AssetRow } from './AssetRow';
import { useAssetManager } from './useAssetManager';

type Props = ReturnType<typeof useAssetManager>;

const CacheSizeForm = ({ state: { cacheSize, isLoading }, actions }: Props) => (
  <View style={styles.form}>
    <Text>Cache size:</Text>
    <TextField
      aria-label="Cache size"
      inputMode="numeric"
      placeholder="Enter cache size in bytes"
      placeholderTextColor={palette.neutral[400]}
      selectTextOnFocus
      value={String(cacheSize)}
      onChangeText={(text) => actions.setCacheSize(Number(text))}
      style={styles.field}
    />
    <Text> bytes</Text>
    <Button
      size="sm"
      variant="secondary"
      title="update"
      isLoading={isLoading}
      onPress={() => actions.createNewAssetManager(cacheSize)}
    />
  </View>
);

const Working = ({ state: { downloadProgress }, actions }: Props) => (
  <View style={styles.centred}>
    <ActivityIndicator size="large" color={palette.primary[500]} />
    {downloadProgress && (
      <>
        <Text>
          {downloadProgress.current} / {downloadProgress.total}
        </Text>
        <Button size="sm" variant="secondary" title="Cancel" onPress={actions.cancelDownload} />
      </>
    )}
  </View>
);

function Assets({ state: { assetsDump }, actions }: Props) {
  if (assetsDump.length === 0)
    return (
      <View style={styles.centred}>
        <Text color={palette.neutral[300]}>No files available</Text>
      </View>
    );
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {assetsDump.map(({ asset, lastUsed }) => (
        <AssetRow
          key={asset.id}
          asset={asset}
          lastUse={lastUsed}
          onUse={() => actions.getAsset(asset)}
          onDelete={() => actions.deleteAsset(asset)}
        />
      ))}
    </ScrollView>
  );
}

export function AssetManagerScreen() {
  const cache = useAssetManager();
  const { cacheUsedSize, error, isLoading } = cache.state;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <Text size="lg">Ability to test caching with LRU, abortable download, progress and more...</Text>
      <CacheSizeForm {...cache} />
      <Text>Size used: {cacheUsedSize} bytes</Text>
      {!!error && (
        <Text size="sm" role="alert" color={palette.danger[500]}>
          {error}
        </Text>
      )}
      <View style={styles.separator} />
      <Text size="lg" role="heading">
        Assets Viewer
      </Text>
      {isLoading ? <Working {...cache} /> : <Assets {...cache} />}
      <Button size="sm" title="Add new asset" isLoading={isLoading} onPress={cache.actions.addNewAsset} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    gap: spacing.sm,
    padding: spacing.md,
  },
  form: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xxs },
  field: {
    flex: 1,
    minWidth: 100,
    padding: spacing.xs,
    borderWidth: 1,
    borderColor: palette.neutral[300],
    borderRadius: 4,
    color: palette.neutral[50],
    textAlign: 'right',
  },
  separator: { height: 1, backgroundColor: palette.neutral[300] },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  list: { gap: spacing.xs },
});
