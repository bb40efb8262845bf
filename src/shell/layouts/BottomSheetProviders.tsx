import type { PropsWithChildren } from 'react';
import {
  BottomActionSheet,
  BottomSheetContextWrapper,
  BottomSheetModalProvider,
  ConfirmBottomSheet,
} from '#/designsystem';

/** Each application-wide sheet is mounted here, once, and opens when a feature changes its store. */
export function BottomSheetProviders({ children }: PropsWithChildren) {
  return (
    <BottomSheetModalProvider>
      <BottomSheetContextWrapper>
        {children}
        <BottomActionSheet />
        <ConfirmBottomSheet />
      </BottomSheetContextWrapper>
    </BottomSheetModalProvider>
  );
}
