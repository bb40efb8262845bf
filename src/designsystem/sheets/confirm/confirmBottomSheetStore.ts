import type { ReactNode } from 'react';
import type { ButtonVariant } from '../../tokens';
import { BottomSheetKeys } from '../BottomSheetKeys';
import { createSheetStore } from '../createSheetStore';

export type ConfirmProps = {
  title: string;
  text: string;
  body?: ReactNode;
  /** The sheet closes when the action has ended. The action reports its own failures. */
  submitButton: { text?: string; variant?: ButtonVariant; onPress: () => unknown };
  /** A given action must dismiss the sheet itself. */
  cancelButton?: { text?: string; onPress?: () => void };
};

export const [confirmBottomSheetStore, useConfirmSheet] = createSheetStore<ConfirmProps>(
  'confirmBottomSheetStore',
  BottomSheetKeys.CONFIRM,
);

export const { open: openConfirmBottomSheet, close: closeConfirmBottomSheet } = confirmBottomSheetStore;

export function useConfirmBottomSheetStore() {
  const { isVisible, data } = useConfirmSheet();
  return { isVisible, props: data };
}
