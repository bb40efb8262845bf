import { useEffect, type ReactNode } from 'react';
import { onScreenReplaced } from '#/foundation/navigation';
import { setDismissBottomSheet } from '../bottomSheetStore';
import { hideSheet, hideUnblockedSheets } from './sheetHost';

/** Lies inside `BottomSheetModalProvider`, and lets `dismissBottomSheet` reach the sheets. */
export function BottomSheetContextWrapper({ children }: { children: ReactNode }) {
  useEffect(() => {
    setDismissBottomSheet(hideSheet);
    return onScreenReplaced(hideUnblockedSheets);
  }, []);
  return children;
}
