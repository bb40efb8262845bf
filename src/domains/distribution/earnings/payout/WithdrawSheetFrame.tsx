/*
 * Gives the withdrawal sheets a common shell: a scroll view with a ruled heading row on top and
 * the caller's content beneath it. The footer row is a separate component that callers place
 * themselves, as the frame adds none.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomSheetPadding,
  BottomSheetScrollViewDynamicHeight,
  CloseButton,
  palette,
  spacing,
  Text,
} from '#/designsystem';

/**
 * `isBusy` reaches only the close button, so the children have to disable their own controls while
 * something runs.
 */
export function WithdrawSheetFrame({
  onClose,
  isBusy,
  children,
}: PropsWithChildren<{ onClose: () => void; isBusy?: boolean }>) {
  const { bottom } = useSafeAreaInsets();
  // The side padding is zero so that the heading and footer lines run from edge to edge. Both rows
  // put `BottomSheetPadding` back for themselves, and other children need their own. The bottom
  // inset keeps the last child clear of the system's home area.
  return (
    <BottomSheetScrollViewDynamicHeight
      contentContainerStyle={{ paddingHorizontal: 0, paddingBottom: bottom }}
    >
      <View style={styles.heading}>
        <Text size="lg" role="heading">
          Withdraw
        </Text>
        <CloseButton onPress={onClose} disabled={isBusy} />
      </View>
      {children}
    </BottomSheetScrollViewDynamicHeight>
  );
}

export const WithdrawSheetFooter = ({ children }: PropsWithChildren) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: BottomSheetPadding,
    paddingBottom: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: palette.neutral[700],
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: BottomSheetPadding,
    paddingVertical: spacing.sm,
    borderTopWidth: 1,
    borderTopColor: palette.neutral[700],
  },
});
