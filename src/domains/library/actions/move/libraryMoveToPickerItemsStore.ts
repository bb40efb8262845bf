import { createStore } from '#/foundation/store';
import type { NamedItem } from '../../types';

type PendingMove = {
  libraryItem: NamedItem;
  /** The folder on whose screen the move began: the item itself, when a folder is moved from its own header. */
  currentFolderId?: string;
};

export const [libraryMoveToPickerItemsStore, useMoveStore] = createStore<{ data?: PendingMove }>(
  'libraryMoveToPickerItemsStore',
  {},
);

export const setLibraryMoveToPickerItemsStoreData = (data: PendingMove) =>
  libraryMoveToPickerItemsStore.set('setData', { data });

export const useLibraryMoveToPickerStoreValues = () => useMoveStore(({ data }) => ({ data }));
