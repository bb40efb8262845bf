/*
 * Gives the media viewers a common frame with a close button, a loading indicator and an error
 * text. While loading, the children stay mounted beneath the indicator, so they can go on loading
 * and report when they are ready. A failure replaces them, but the close button remains in each
 * state.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, Loading, palette, spacing, Text } from '#/designsystem';

type Props = {
  isLoading: boolean;
  hasFailed: boolean;
  /** Below the safe area's top edge. */
  closeButtonTop: number;
  children: ReactNode;
};

export function ViewerFrame({ isLoading, hasFailed, closeButtonTop, children }: Props) {
  // The insets are added to the button's own offsets: a top inset of 40 with a closeButtonTop of
  // 10 puts it at 50.
  const { top, right } = useSafeAreaInsets();
  const navigation = useNavigation();
  // The button still takes presses while the viewer slides out, and a second one would close the channel.
  const onClose = () => navigation.isFocused() && navigation.goBack();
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

/**
 * The loading layer covers the children but lets touches through to them. The close button is
 * drawn last and so lies on top.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loading: { position: 'absolute', inset: 0, backgroundColor: 'transparent', pointerEvents: 'none' },
  close: { position: 'absolute' },
});
