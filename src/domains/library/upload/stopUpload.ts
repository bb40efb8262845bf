import { UploadFileState } from '#/core/upload';
import { UploadCanceledError } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { libraryUploadsStore } from './libraryUploadsStore';

const entryOf = (id: string) => libraryUploadsStore.getState().uploadFiles.get(id);

export const isUploadStopped = (id: string) => entryOf(id)?.state === UploadFileState.Canceled;

export function throwIfUploadStopped(id: string) {
  if (isUploadStopped(id)) throw new UploadCanceledError();
}

export function cancelTransferIfStopped(id: string) {
  if (!isUploadStopped(id)) return;
  entryOf(id)
    ?.task?.cancel()
    .catch((error: unknown) =>
      log.warn('Unable to cancel upload', EventIds.PendingItemsCancelUploadFailed, error),
    );
}

/** Ends a running upload of this device at whatever step it is. For any other id it does nothing. */
export function stopUpload(id: string) {
  libraryUploadsStore.updateUploadFileState(id, UploadFileState.Canceled);
  cancelTransferIfStopped(id);
}
