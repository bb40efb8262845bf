import { createStore } from '#/foundation/store';
import type { BottomSheetKey } from './BottomSheetKeys';

type Dismiss = (key: BottomSheetKey) => Promise<void> | void;

const [store] = createStore<{ dismiss?: Dismiss }>('bottomSheetStore', {}, { outlivesUser: true });

export const setDismissBottomSheet = (dismiss: Dismiss) => store.set('setDismiss', { dismiss });

export const bottomSheetStore = { ...store, setDismiss: setDismissBottomSheet };

/**
 * The one way for code to close a sheet. Resolves when the sheet has left the screen, and at once if it
 * was not there, so what must follow can wait for it.
 */
export async function dismissBottomSheet(key: BottomSheetKey) {
  await store.getState().dismiss?.(key);
}
