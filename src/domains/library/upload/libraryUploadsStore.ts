import { createUploadsStore } from '#/core/upload/createUploadsStore';

// Entries show only beside the pending items of their owner, who should learn the outcome on coming back.
const [store, useSelection] = createUploadsStore('useLibraryUploadsStore', { outlivesUser: true });

export const libraryUploadsStore = store;

export const useUploadFilesFromLibraryUploadsStore = () =>
  useSelection(({ uploadFiles }) => ({ uploadFiles }));

/** Follows one upload, and is not disturbed by the reports of the others. */
export const useUploadFilesProgressFromLibraryUploadsStore = (id: string) =>
  useSelection(({ uploadFilesProgress }) => uploadFilesProgress.get(id));

export const useUploadFileCountersFromLibraryUploadsStore = () =>
  useSelection(({ amountOfUploadingItems, amountOfCompletedItems, amountOfFailedItems }) => ({
    amountOfUploadingItems,
    amountOfCompletedItems,
    amountOfFailedItems,
  }));

export const useActionsFromLibraryUploadsStore = () => libraryUploadsStore;
