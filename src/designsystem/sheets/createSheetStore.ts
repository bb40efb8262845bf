import { createStore } from '#/foundation/store';
import type { BottomSheetKey } from './BottomSheetKeys';
import { showSheet } from './host/sheetHost';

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
