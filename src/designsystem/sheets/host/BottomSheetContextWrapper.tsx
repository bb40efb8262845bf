import { useEffect, type ReactNode } from 'react';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { navigationRef } from '#/foundation/navigation';
import { hardwareBack } from '#/platform/hardwareBack';
import { setDismissBottomSheet } from '../bottomSheetStore';
import { hideSheet, hideUnblockedSheets } from './sheetHost';

const currentRouteKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/**
 * The browser's back button takes the screen away from under a sheet. The history also steps when the
 * application goes back by itself, but then the screen has changed already, and the sheet belongs to the new one.
 */
function closeSheetsIfScreenChanges() {
  const before = currentRouteKey();
  setTimeout(() => {
    if (currentRouteKey() !== before) hideUnblockedSheets();
  });
}

/** Lies inside `BottomSheetModalProvider`, and lets `dismissBottomSheet` reach the sheets. */
export function BottomSheetContextWrapper({ children }: { children: ReactNode }) {
  useEffect(() => {
    setDismissBottomSheet(hideSheet);
    return hardwareBack.onHistoryStep(closeSheetsIfScreenChanges);
  }, []);
  useEffect(() => appEvents.on(TavroInternalEvent.General.OpenedFromOutside, hideUnblockedSheets), []);
  return children;
}
