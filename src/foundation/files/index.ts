export type { FileEntry } from '#/platform/files/types';
export { type ByteAmount, convertMegabytesToBytes, formatBytes, parseBytes } from './bytes';
export { deleteDownloads, getDownloadsFolder } from './downloads';
export { type FileDownloadRequest, type FileUploadRequest, MobileFileManager } from './MobileFileManager';
export {
  nativeUpload,
  type NativeUploadCallbacks,
  type NativeUploadParams,
  type UploadProgress,
  type UploadTask,
} from './nativeUpload';
export { assertSafeName, basenameFromPath, dirnameFromPath, isSafeName, joinPath, uriInside } from './paths';
export { computeProgress, type OnTransferProgress, type TransferProgress } from './progress';
export { isUploadCancelledError, UploadCanceledError } from './UploadCanceledError';
