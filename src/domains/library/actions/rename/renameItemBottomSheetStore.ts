import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import type { NamedItem } from '../../types';

export const [renameItemBottomSheetStore, useRenameItemBottomSheetStore] = createSheetStore<NamedItem>(
  'renameItemBottomSheetStore',
  BottomSheetKeys.RENAME,
  { keepsData: true },
);

export const { open: openRenameItemBottomSheet, close: closeRenameItemBottomSheet } =
  renameItemBottomSheetStore;
