import { createStore } from '#/foundation/store';
import type { BottomSheetKey } from './BottomSheetKeys';
import { awaitSheet, isSheetClosed, showSheet } from './host/sheetHost';
import { watchPlace } from './host/watchPlace';

type SheetStoreState<Data> = {
  isVisible: boolean;
  data: Data | undefined;
  /** Grows with each `open`. As a `key`, it starts the content afresh when new data replaces it in place. */
  openCount: number;
};

/**
 * Makes the store of an application-wide sheet and the hook that reads it:
 *
 *     const [renameStore, useRenameSheet] = createSheetStore<Item>('renameStore', BottomSheetKeys.RENAME);
 *
 *     const { sheet, data, openCount } = useRenameSheet();
 *     <BottomSheetModal {...sheet}>{data && <RenameForm key={openCount} item={data} />}</BottomSheetModal>
 */
export function createSheetStore<Data = void>(
  name: string,
  uniqueKey: BottomSheetKey,
  { keepsData = false } = {},
) {
  const [store, useSelection] = createStore<SheetStoreState<Data>>(name, {
    isVisible: false,
    data: undefined,
    openCount: 0,
  });

  function open(data: Data) {
    store.set('open', ({ openCount }) => ({ isVisible: true, data, openCount: openCount + 1 }));
    // Not left to the next drawing: openings and dismissals of one tick must count in their order.
    showSheet(uniqueKey);
    if (!isSheetClosed(uniqueKey)) return;
    // Its code is still on its way, and may find the member elsewhere.
    const isStillHere = watchPlace();
    awaitSheet(uniqueKey, () => (isStillHere() ? showSheet(uniqueKey) : close()));
  }

  /** For the sheet itself, once it has gone. Code closes a sheet with `dismissBottomSheet`. */
  const close = () =>
    store.set('close', keepsData ? { isVisible: false } : { isVisible: false, data: undefined });

  function useSheet() {
    const state = useSelection((all) => all);
    return { ...state, sheet: { uniqueKey, isVisible: state.isVisible, onDismiss: close } };
  }

  return [{ ...store, open, close }, useSheet] as const;
}
