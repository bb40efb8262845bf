import { BottomSheetKeys, createSheetStore } from '#/designsystem';

export type NewFolderPlace = {
  /** Absent for the top of the library. */
  parentFolderId?: string;
  /** The sheet was opened from the move-to picker, where the new folder then opens. */
  isMovingFiles?: boolean;
};

export const [createFolderBottomSheetStore, useCreateFolderBottomSheetStore] =
  createSheetStore<NewFolderPlace>('createFolderBottomSheetStore', BottomSheetKeys.CREATE_FOLDER);

export const openCreateFolderBottomSheet = (place: NewFolderPlace = {}) =>
  createFolderBottomSheetStore.open(place);

export const closeCreateFolderBottomSheet = createFolderBottomSheetStore.close;
