import { useEffect } from 'react';
import { hardwareBack } from '#/platform/hardwareBack';
import { pressBackOnSheets } from './sheetHost';

/** Subscribes only when the sheet comes, so that it is asked before whatever was on the screen already. */
export function useBottomSheetBackHandler(isPresented: boolean) {
  useEffect(() => {
    if (isPresented) return hardwareBack.subscribe(pressBackOnSheets);
  }, [isPresented]);
}
