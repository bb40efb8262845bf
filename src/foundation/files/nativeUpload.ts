/*
 * Uploads one local file by way of a temporary copy in the cache, named after the file id.
 * nativeUpload works out the copy's address, runs copyAndSend under the user's signal and deletes
 * the copy however that ends. copyAndSend copies, builds the request, creates the task, hands it
 * to the caller and the signal, and then runs it. Success means status 200; a missing response
 * counts as cancelled, and other statuses throw with the status in respInfo.
 */
import { EventIds, log } from '#/foundation/logging';
import { withUserSignal } from '#/foundation/store';
import { files as FileSystem } from '#/platform/files';
import type { TransferTask, UploadRequest } from '#/platform/files/types';
import { cancelOnAbort } from './cancelOnAbort';
import { uriInside } from './paths';
import { UploadCanceledError } from './UploadCanceledError';

/** In megabytes of 1,000,000 bytes, with two decimals. */
export type UploadProgress = { written: number; total: number };

export type UploadTask = Pick<TransferTask, 'cancel'>;

export type NativeUploadParams = {
  fileUri: string;
  /**
   * Names the copy in the cache, so it must be a plain file name, and uploads running together
   * need different ones.
   */
  fileId: string;
  uploadUrl: string;
  rawHeaders?: { authorization: string; amzDate: string };
};

export type NativeUploadCallbacks = {
  setUploadTask(fileId: string, task: UploadTask): void;
  onUploadProgress(fileId: string, progress: UploadProgress): void;
  onUploadProgressDone(fileId: string): void;
};

const trace = (fileId: string, message: string, extraInfos?: object) =>
  log.debug(`Upload > ${fileId} - ${message}`, EventIds.LibraryUploadTraces, extraInfos);

/**
 * 4,691,356 bytes become 469.1356, round to 469 and give 4.69.
 */
const toMegabytes = (bytes: number) => Math.round(bytes / 10_000) / 100;

function copyUriOf(fileId: string) {
  if (!FileSystem.cacheDirectory) throw new Error('The cache directory is not available');
  return uriInside(FileSystem.cacheDirectory, fileId);
}

/** An upload task can't read from the shared storage, where picked documents lie. */
export async function copyFileIfNeeded(fileUri: string, fileId: string) {
  const copyUri = copyUriOf(fileId);
  await FileSystem.copyPicked(fileUri, copyUri);
  return { fileUri: copyUri };
}

export const handleProgressUpdate =
  ({ fileId, onUploadProgress }: { fileId: string } & Pick<NativeUploadCallbacks, 'onUploadProgress'>) =>
  (sent: number, expected: number) => {
    trace(fileId, `Upload file progress: ${(sent / expected).toFixed(5)}`);
    onUploadProgress(fileId, { written: toMegabytes(sent), total: toMegabytes(expected) });
  };

const requestWith = (rawHeaders: NativeUploadParams['rawHeaders']): UploadRequest => ({
  method: 'PUT',
  headers: {
    // The address is signed for no content type. Left out, the platform would send one of its own.
    'Content-Type': ' ',
    ...(rawHeaders && { authorization: rawHeaders.authorization, 'x-amz-date': rawHeaders.amzDate }),
  },
});

async function copyAndSend(
  { fileUri, fileId, uploadUrl, rawHeaders }: NativeUploadParams,
  { setUploadTask, onUploadProgress, onUploadProgressDone }: NativeUploadCallbacks,
  signal: AbortSignal,
) {
  const copy = await copyFileIfNeeded(fileUri, fileId);
  const request = requestWith(rawHeaders);
  // The trace leaves out the address's query and the header values, which can carry the signature.
  trace(fileId, 'Will start uploading file', {
    url: uploadUrl.split('?')[0],
    method: request.method,
    uploadType: 'binary',
    headerNames: Object.keys(request.headers),
  });
  const onProgress = handleProgressUpdate({ fileId, onUploadProgress });
  const task = FileSystem.createUploadTask(uploadUrl, copy.fileUri, request, onProgress);
  setUploadTask(fileId, task);
  // Must come before run(): if the signal aborted during the copying, add() cancels the task at
  // once.
  cancelOnAbort('upload', log, signal).add(task);
  const response = await task.run();
  // Runs before the status is judged, so a 204 is told as done and then throws; a rejected run()
  // skips it.
  onUploadProgressDone(fileId);

  if (!response) throw new UploadCanceledError();
  if (response.status !== 200) {
    throw Object.assign(new Error('Error while uploading file'), { respInfo: response.status });
  }
  trace(fileId, 'Did upload file with success');
}

/** Sends one local file to a signed address in one request. It is cancelled when its user goes. */
export async function nativeUpload(params: NativeUploadParams, callbacks: NativeUploadCallbacks) {
  // Stands outside the try, so a bad id throws before a file is touched.
  const copyUri = copyUriOf(params.fileId);
  try {
    await withUserSignal((signal) => copyAndSend(params, callbacks, signal));
  } finally {
    // A failed delete is just logged; thrown from here, it would replace the upload's own result
    // or error.
    await FileSystem.delete(copyUri).catch((error: unknown) =>
      log.warn('Unable to delete the copy of an uploaded file', EventIds.LibraryUploadWarn, error),
    );
  }
}
