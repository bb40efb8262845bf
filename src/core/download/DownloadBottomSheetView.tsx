import { StyleSheet, View } from 'react-native';
import { Button, InfiniteProgressBar, ProgressBar, spacing, Text } from '#/designsystem';
import { useDownloadStore } from './downloadStore';

const amountText = ({ value, size }: { value: number; size: string }) =>
  `${Number(value.toFixed(1))} ${size}`;

export function DownloadBottomSheetView() {
  const { isInfiniteProgressAnimation, info, cancelDownload } = useDownloadStore();
  const { bytes, totalBytes, progress } = info;

  if (isInfiniteProgressAnimation) {
    return (
      <View style={styles.waiting}>
        <InfiniteProgressBar />
      </View>
    );
  }
  return (
    <View>
      {totalBytes.value ? (
        <>
          <Text style={styles.amount}>{`${amountText(bytes)} of ${amountText(totalBytes)}`}</Text>
          <ProgressBar progress={progress} />
        </>
      ) : (
        <InfiniteProgressBar />
      )}
      <Button title="Cancel" variant="subtle" onPress={cancelDownload} style={styles.cancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { marginBottom: spacing.md },
  amount: { marginBottom: spacing.sm, textAlign: 'center', fontVariant: ['tabular-nums'] },
  cancel: { alignSelf: 'center', marginTop: spacing.md },
});
