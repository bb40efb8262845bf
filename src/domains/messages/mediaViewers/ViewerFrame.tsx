import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, Loading, palette, spacing, Text } from '#/designsystem';

type Props = {
  isLoading: boolean;
  hasFailed: boolean;
  /** Below the safe area's top edge. */
  closeButtonTop: number;
  onClose: () => void;
  children: ReactNode;
};

export function ViewerFrame({ isLoading, hasFailed, closeButtonTop, onClose, children }: Props) {
  const { top, right } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      {hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert">An error occurred</Text>
        </View>
      ) : (
        children
      )}
      {isLoading && <Loading style={styles.loading} />}
      <View style={[styles.close, { top: top + closeButtonTop, right: right + spacing.md }]}>
        <CloseButton onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loading: { position: 'absolute', inset: 0, backgroundColor: 'transparent', pointerEvents: 'none' },
  close: { position: 'absolute' },
});
