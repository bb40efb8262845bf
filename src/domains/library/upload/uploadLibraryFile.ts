/*
 * Carries one file from registration to its final state in the uploads store. The service first
 * creates a pending item, whose id becomes the key of the store entry; then send fetches an
 * address, transfers the bytes, lists the parts and completes the upload. Success, failure and
 * cancellation all end as a state of that entry. A last refetch of the pending items decides
 * whether a failure also needs a toast.
 */
import type { ApolloClient } from '@apollo/client';
import { fetchListUploadParts, InvalidPartsError, prepareUploadPart, UploadFileState } from '#/core/upload';
import { showFailure } from '#/designsystem';
import { unlessAborted } from '#/foundation/async';
import { isUploadCancelledError, nativeUpload, type NativeUploadCallbacks } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { PendingLibraryItemErrorCodes, type StemType } from '#/identity/schema.generated';
import type { PickedFile } from '#/platform/documentPicker/types';
import { updateLibraryItemAmountCacheUpdate } from '../cache';
import { readPendingItems, refetchPendingItems } from '../cache/pendingItemsFeed';
import { LibraryErrors, LibraryHandledErrorType } from './LibraryErrors';
import { libraryUploadsStore as uploads } from './libraryUploadsStore';
import {
  type useCompleteLibraryMultipartUpload,
  type useCreateLibraryMultipartUpload,
} from './multipartUpload';
import { cancelTransferIfStopped, isUploadStopped, throwIfUploadStopped } from './stopUpload';

export type UploadOptions = {
  shouldMasterAutomatically?: boolean;
  folderId?: string;
  interactionSource?: string;
  stems?: StemType[];
};

type Backend = { client: ApolloClient } & ReturnType<typeof useCreateLibraryMultipartUpload> &
  ReturnType<typeof useCompleteLibraryMultipartUpload>;

type Upload = { fileId: string; uploadId: string };

const toastFailure = () => showFailure('Failed to upload a file');

/**
 * One object serves every upload, since each callback is told the file id it concerns.
 */
const transferCallbacks: NativeUploadCallbacks = {
  setUploadTask(fileId, task) {
    uploads.updateUploadFileTask(fileId, task);
    // The user may have stopped the upload before the native task existed, when stopUpload had
    // nothing to cancel. Checking again once the task is stored closes that gap.
    cancelTransferIfStopped(fileId);
  },
  onUploadProgress: uploads.updateUploadFileProgress,
  onUploadProgressDone: uploads.setUploadFileProgressDone,
};

async function register(backend: Backend, file: PickedFile, { stems, ...options }: UploadOptions) {
  const { name, size, mimeType } = file;
  const logged = { file: { name, size, mimeType } };
  log.info('LibraryUpload > Start with file', EventIds.LibraryUploadStart, logged);
  const created = await backend.createLibraryMultipartUpload({
    ...options,
    fileName: name,
    stemTypes: stems,
  });
  const fileId = created.pendingItemId;
  log.info('LibraryUpload > OK. CreateLibraryMultipart', EventIds.LibraryUploadStart, { ...logged, fileId });
  // Runs only after the service has accepted the registration, so a failed one leaves no entry.
  // The id is the pending item's own, which lets showOutcome match entries with rows later.
  uploads.addUploadFile(fileId, file);
  uploads.updateUploadFileAssetId(fileId, created.assetId);
  // Not awaited, so the transfer doesn't have to wait for the list to reload.
  void refetchPendingItems(backend.client);
  return { fileId, uploadId: created.uploadId };
}

/** No step begins once the user has stopped the upload. */
async function send({ client, completeLibraryMultipartUpload }: Backend, upload: Upload, fileUri: string) {
  const { fileId } = upload;
  // Stopping doesn't interrupt a request that is already running. The check after each await
  // therefore turns a stop into an UploadCanceledError before the next step can start.
  const { uploadUrl, headers } = await prepareUploadPart(client, upload);
  throwIfUploadStopped(fileId);
  await nativeUpload({ fileId, fileUri, uploadUrl, rawHeaders: headers }, transferCallbacks);
  throwIfUploadStopped(fileId);
  const parts = await fetchListUploadParts(client, upload);
  throwIfUploadStopped(fileId);
  await completeLibraryMultipartUpload({ ...upload, parts });
  // Catches a stop that came during completion, so the entry ends as Canceled and succeed doesn't
  // raise the folder's count.
  throwIfUploadStopped(fileId);
}

function succeed({ cache }: ApolloClient, fileId: string, folderId?: string) {
  // Raises the cached count by one without asking the service again. An upload without a folder
  // has no count to change.
  if (folderId) updateLibraryItemAmountCacheUpdate({ cache, amount: 1, assetId: folderId });
  log.info('LibraryUpload > Upload complete!', EventIds.LibraryUploadTraces, { fileId });
  uploads.updateUploadFileState(fileId, UploadFileState.Completed);
}

/** A size of 0 may also mean that the picker doesn't know it, so the file is empty only if nothing arrived. */
const reasonOf = (error: unknown, { size }: PickedFile) =>
  error instanceof InvalidPartsError && !size ? PendingLibraryItemErrorCodes.FileTooShort : undefined;

/**
 * Without a fileId the registration itself failed: there is no entry to mark, and a toast is the
 * only sign left. With one, cancellation is tested before failure, because a stopped upload may
 * surface as some other error.
 */
function fail(error: unknown, file: PickedFile, fileId?: string) {
  // The service refuses the steps of an upload that was stopped meanwhile; that is no failure.
  if (fileId && (isUploadCancelledError(error) || isUploadStopped(fileId))) {
    log.warn('LibraryUpload > Upload canceled', EventIds.LibraryUploadWarn, error, { fileId });
    return uploads.updateUploadFileState(fileId, UploadFileState.Canceled);
  }
  logErrorOrWarnIfNetworkIssue('LibraryUpload > Upload failed', EventIds.LibraryUploadFailed, error, {
    fileId,
  });
  if (fileId) uploads.updateUploadFileState(fileId, UploadFileState.Failed, reasonOf(error, file));
  // A reached quota comes back as a failed pending item, which has the words for it.
  else if (!LibraryErrors.isProblemDetailsError(error, LibraryHandledErrorType.QuotaReached)) toastFailure();
}

/** The pending item's row tells of a failure. Where it never came, or was discarded elsewhere, a toast must. */
async function showOutcome(client: ApolloClient, fileId?: string) {
  // The refetch must finish before the list is read, or a row that has just arrived would seem to
  // be absent and cause a needless toast.
  await refetchPendingItems(client);
  if (!fileId) return;
  const hasFailed = uploads.getState().uploadFiles.get(fileId)?.state === UploadFileState.Failed;
  if (hasFailed && !readPendingItems(client)?.some(({ id }) => id === fileId)) toastFailure();
}

/** Resolves when the upload has ended, and never fails: the outcome is in the uploads store. */
export async function uploadLibraryFile(backend: Backend, file: PickedFile, options: UploadOptions = {}) {
  // Taken before the first await, so that it belongs to the user who began the upload, even if the
  // session changes on the way.
  const user = getUserSignal();
  let upload: Upload | undefined;
  try {
    upload = await register(backend, file, options);
    await unlessAborted(send(backend, upload, file.uri), user);
    // When the session has ended, the entry is marked as failed. The early return skips both
    // succeed and showOutcome, so no folder count or toast follows for whoever uses the app next.
    if (user.aborted) return uploads.updateUploadFileState(upload.fileId, UploadFileState.Failed);
    succeed(backend.client, upload.fileId, options.folderId);
  } catch (error) {
    fail(error, file, upload?.fileId);
  }
  // Not awaited: the entry has its final state already, and callers needn't wait for the refetch.
  void showOutcome(backend.client, upload?.fileId);
}
