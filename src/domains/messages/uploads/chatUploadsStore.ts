import { UploadFileState } from '#/core/upload';
import type { UploadProgress, UploadTask } from '#/foundation/files';
import { createStore } from '#/foundation/store';
import type { PickedFile } from '#/platform/documentPicker/types';

export type ChatUploadProgress = UploadProgress;

export type ChatUploadFile = {
  id: string;
  /** Channels can lie on top of each other, and each sees only its own uploads. */
  channelId: string;
  file: PickedFile;
  state: UploadFileState;
  task?: UploadTask;
  assetId?: string;
};

/** The files that wait in a composer, in the order in which they started. */
export const [chatUploadsStore, useChatUploadsStore] = createStore('useChatUploadsStore', {
  uploadFiles: new Map() as ReadonlyMap<string, ChatUploadFile>,
  uploadFilesProgress: new Map() as ReadonlyMap<string, ChatUploadProgress>,
});

export const findUploadFile = (id: string) => chatUploadsStore.getState().uploadFiles.get(id);

const putUploadFile = (label: string, entry: ChatUploadFile) =>
  chatUploadsStore.set(label, ({ uploadFiles }) => ({
    uploadFiles: new Map(uploadFiles).set(entry.id, entry),
  }));

export function addUploadFile(id: string, file: PickedFile, channelId: string) {
  if (findUploadFile(id)) return;
  putUploadFile('addUploadFile', { id, channelId, file, state: UploadFileState.InProgress });
}

/** Late news of an upload that has been removed must not bring it back. */
function change(label: string, id: string, changes: Partial<ChatUploadFile>) {
  const entry = findUploadFile(id);
  if (entry) putUploadFile(label, { ...entry, ...changes });
}

export const updateUploadFileState = (id: string, state: UploadFileState) =>
  change('updateUploadFileState', id, { state });

export const updateUploadFileTask = (id: string, task: UploadTask) =>
  change('updateUploadFileTask', id, { task });

export const updateUploadFileAssetId = (id: string, assetId: string) =>
  change('updateUploadFileAssetId', id, { assetId });

export function updateUploadFileProgress(id: string, progress: ChatUploadProgress) {
  if (!findUploadFile(id)) return;
  chatUploadsStore.set('updateUploadFileProgress', ({ uploadFilesProgress }) => ({
    uploadFilesProgress: new Map(uploadFilesProgress).set(id, progress),
  }));
}

export function setUploadFileProgressDone(id: string) {
  const progress = chatUploadsStore.getState().uploadFilesProgress.get(id);
  if (progress) updateUploadFileProgress(id, { ...progress, written: progress.total });
}

function removeWhere(label: string, isGone: (entry: ChatUploadFile) => boolean) {
  const { uploadFiles, uploadFilesProgress } = chatUploadsStore.getState();
  const kept = new Map([...uploadFiles].filter(([, entry]) => !isGone(entry)));
  if (kept.size === uploadFiles.size) return;
  chatUploadsStore.set(label, {
    uploadFiles: kept,
    uploadFilesProgress: new Map([...uploadFilesProgress].filter(([id]) => kept.has(id))),
  });
}

export const removeUploadFile = (id: string) => removeWhere('removeUploadFile', (entry) => entry.id === id);

export const resetChatUploads = (channelId: string | undefined) =>
  removeWhere('resetChatUploads', (entry) => entry.channelId === channelId);

export const uploadsOf = (channelId: string | undefined, { uploadFiles } = chatUploadsStore.getState()) =>
  [...uploadFiles.values()].filter((entry) => entry.channelId === channelId);

export const useChatUploadFilesFromStore = (channelId: string | undefined) =>
  useChatUploadsStore((state) => uploadsOf(channelId, state));

export const useChatUploadFilesProgressFromStore = () =>
  useChatUploadsStore((state) => state.uploadFilesProgress);

export function countUploads(uploads: ChatUploadFile[]) {
  const amountOf = (state: UploadFileState) => uploads.filter((entry) => entry.state === state).length;
  return {
    amountOfUploadingItems: amountOf(UploadFileState.InProgress),
    amountOfCompletedItems: amountOf(UploadFileState.Completed),
    amountOfFailedItems: amountOf(UploadFileState.Failed),
  };
}
