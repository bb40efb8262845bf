/*
 * Joins the pure reducer of `uploadsState` to a named store. Each action method only builds an
 * action object; `dispatch` runs it through `reduceUploads` and stores the result. The rules on
 * entries and counters are therefore kept in the reducer alone. Apart from an add, a call for an
 * id that has no entry changes nothing.
 */
import type { UploadProgress, UploadTask } from '#/foundation/files';
import { createStore, type StoreOptions } from '#/foundation/store';
import type { PickedFile } from '#/platform/documentPicker/types';
import type { UploadFileState } from './UploadFileState';
import { NoUploads, reduceUploads, type UploadEntry, type UploadsAction } from './uploadsState';

/** Gives a store of uploads with its actions, and the hook that reads it. */
export function createUploadsStore(name: string, options?: StoreOptions) {
  const [store, useSelection] = createStore(name, NoUploads, options);
  // The action's type doubles as the name that `store.set` is given for the change.
  const dispatch = (action: UploadsAction) => store.set(action.type, (state) => reduceUploads(state, action));
  const actions = {
    addUploadFile: (id: string, file: PickedFile, channelId?: string) =>
      dispatch({ type: 'addUploadFile', id, file, channelId }),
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
  // The actions are spread last, so one of them would replace a store member of the same name.
  return [{ ...store, ...actions }, useSelection] as const;
}
