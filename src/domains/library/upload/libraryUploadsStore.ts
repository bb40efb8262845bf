import { type UploadFileState } from '#/core/upload';
import type { UploadProgress, UploadTask } from '#/foundation/files';
import { createStore } from '#/foundation/store';
import type { PickedFile } from '#/platform/documentPicker/types';
import { NoUploads, reduceUploads, type UploadEntry, type UploadsAction } from './uploadsState';

// Entries show only beside the pending items of their owner, who should learn the outcome on coming back.
const [store, useSelection] = createStore('useLibraryUploadsStore', NoUploads, { outlivesUser: true });

const dispatch = (action: UploadsAction) => store.set(action.type, (state) => reduceUploads(state, action));

const actions = {
  addUploadFile: (id: string, file: PickedFile) => dispatch({ type: 'addUploadFile', id, file }),
  updateUploadFileAssetId: (id: string, assetId: string) =>
    dispatch({ type: 'updateUploadFileAssetId', id, assetId }),
  updateUploadFileTask: (id: string, task: UploadTask) =>
    dispatch({ type: 'updateUploadFileTask', id, task }),
  updateUploadFileState: (id: string, state: UploadFileState, error?: UploadEntry['error']) =>
    dispatch({ type: 'updateUploadFileState', id, state, error }),
  updateUploadFileProgress: (id: string, progress: UploadProgress) =>
    dispatch({ type: 'updateUploadFileProgress', id, progress }),
  setUploadFileProgressDone: (id: string) => dispatch({ type: 'setUploadFileProgressDone', id }),
  removeUploadFile: (id: string) => dispatch({ type: 'removeUploadFile', id }),
};

export const libraryUploadsStore = { ...store, ...actions };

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

export const useActionsFromLibraryUploadsStore = () => actions;
