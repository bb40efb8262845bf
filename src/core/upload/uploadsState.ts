/*
 * Holds the uploads and their progress as immutable state, and applies actions to it with one pure
 * function. `reduceUploads` looks up the entry of the action's id and returns either the same
 * state object, when nothing is to change, or a copy with new maps. Changes to entries pass
 * through `counted`, which counts afresh, so the counters cannot drift. Progress has its own map
 * and leaves the entries and counters alone.
 */
import { UploadFileState } from './UploadFileState';
import type { UploadProgress, UploadTask } from '#/foundation/files';
import type { PendingLibraryItemErrorCodes } from '#/identity/schema.generated';
import type { PickedFile } from '#/platform/documentPicker/types';

export type UploadEntry = {
  /** In the library, the pending item's. */
  id: string;
  /** The chat that it waits in. */
  channelId?: string;
  file: PickedFile;
  state: UploadFileState;
  /** Why it failed, where this device knows more than the service. */
  error?: PendingLibraryItemErrorCodes;
  task?: UploadTask;
  assetId?: string;
};

/**
 * What always holds:
 * - an entry leaves `InProgress` once and then keeps its state;
 * - the counters are those of the entries;
 * - there is no progress without its entry;
 * - a progress report leaves `uploadFiles` the same object, so it redraws only the row that shows it.
 */
type UploadsState = {
  /**
   * Canceled entries have no counter, so the three numbers may add up to less than the size of
   * `uploadFiles`.
   */
  amountOfUploadingItems: number;
  amountOfCompletedItems: number;
  amountOfFailedItems: number;
  uploadFiles: ReadonlyMap<string, UploadEntry>;
  uploadFilesProgress: ReadonlyMap<string, UploadProgress>;
};

export type UploadsAction = { id: string } & (
  | { type: 'addUploadFile'; file: PickedFile; channelId?: string }
  | { type: 'updateUploadFileAssetId'; assetId: string }
  | { type: 'updateUploadFileTask'; task: UploadTask }
  | { type: 'updateUploadFileState'; state: UploadFileState; error?: UploadEntry['error'] }
  | { type: 'updateUploadFileProgress'; progress: UploadProgress }
  | { type: 'setUploadFileProgressDone' }
  | { type: 'removeUploadFile' }
);

/**
 * Two entries in progress and one canceled give 2, 0 and 0.
 */
export function countUploads(uploads: UploadEntry[]) {
  const count = (state: UploadFileState) => uploads.filter((entry) => entry.state === state).length;
  return {
    amountOfUploadingItems: count(UploadFileState.InProgress),
    amountOfCompletedItems: count(UploadFileState.Completed),
    amountOfFailedItems: count(UploadFileState.Failed),
  };
}

const counted = (uploadFiles: UploadsState['uploadFiles']) => ({
  uploadFiles,
  ...countUploads([...uploadFiles.values()]),
});

export const NoUploads: UploadsState = { ...counted(new Map()), uploadFilesProgress: new Map() };

/**
 * Gives a new map even if the id is not in it.
 */
const without = <Value>(map: ReadonlyMap<string, Value>, id: string) =>
  new Map([...map].filter(([key]) => key !== id));

/**
 * Adding `a` gives the counters 1, 0, 0 and completing it gives 0, 1, 0. A later `Failed` for `a`
 * then returns the state untouched.
 */
export function reduceUploads(state: UploadsState, action: UploadsAction): UploadsState {
  const { uploadFiles, uploadFilesProgress } = state;
  const { id } = action;
  const entry = uploadFiles.get(id);
  // Setting a key that a `Map` already has keeps its place, so an update does not reorder the
  // uploads.
  const put = (next: UploadEntry) => ({ ...state, ...counted(new Map(uploadFiles).set(id, next)) });
  const report = (next: UploadProgress) => ({
    ...state,
    uploadFilesProgress: new Map(uploadFilesProgress).set(id, next),
  });

  if (action.type === 'addUploadFile') {
    const { file, channelId } = action;
    // A second add of a known id is ignored and cannot restart a settled upload; the entry must be
    // removed first.
    return entry ? state : put({ id, channelId, file, state: UploadFileState.InProgress });
  }
  // Late reports for a removed upload end here. Without this, progress could be stored for an id
  // that has no entry.
  if (!entry) return state;
  switch (action.type) {
    case 'updateUploadFileAssetId':
      return put({ ...entry, assetId: action.assetId });
    case 'updateUploadFileTask':
      return put({ ...entry, task: action.task });
    case 'updateUploadFileState':
      // The error is replaced along with the state, so leaving it out clears an earlier one.
      return entry.state === UploadFileState.InProgress
        ? put({ ...entry, state: action.state, error: action.error })
        : state;
    case 'updateUploadFileProgress':
      return report(action.progress);
    case 'setUploadFileProgressDone': {
      const total = uploadFilesProgress.get(id)?.total;
      // Without an earlier report the total is unknown and nothing changes. After 3 of 10, the
      // progress becomes 10 of 10.
      return total === undefined ? state : report({ written: total, total });
    }
    case 'removeUploadFile':
      // The id leaves both maps in one step. `state` is not spread, since these two maps and the
      // counters are all its fields.
      return { ...counted(without(uploadFiles, id)), uploadFilesProgress: without(uploadFilesProgress, id) };
  }
}
