/*
 * Uploads, downloads, lists and deletes files below one folder, which the constructor fixes. Both
 * transfer directions start their requests side by side, feed one shared progress by request index
 * and register their tasks with cancelOnAbort, which is released once the batch has settled.
 * Uploads go through nativeUpload, while downloads first create their folders, then fetch, and
 * after an abort delete their targets. Relative paths become addresses through resolve, which
 * keeps them below the base folder.
 */
import { waitForPromises } from '#/foundation/async';
import { log } from '#/foundation/logging';
import { withUserSignal } from '#/foundation/store';
import { files } from '#/platform/files';
import { convertMegabytesToBytes } from './bytes';
import { cancelOnAbort } from './cancelOnAbort';
import { nativeUpload } from './nativeUpload';
import { dirnameFromPath, uriInside } from './paths';
import { combineProgress, type OnTransferProgress } from './progress';
import { UploadCanceledError } from './UploadCanceledError';

export type FileUploadRequest = {
  /**
   * A Blob fits the type, but upload() rejects it and sends just URI strings.
   */
  localFile: string | Blob;
  uploadUrl: string;
  uploadId: string;
  /**
   * Progress is told when every request of the call has an estimate and their sum is not 0.
   */
  estimatedSizeInBytes?: number;
};

export type FileDownloadRequest = { url: string; relativeUri: string; estimatedSizeInBytes?: number };

/**
 * Drops empty and '.' pieces, so 'group//./a' becomes group/a and an empty path is the folder
 * itself. A '..' stays in and makes uriInside throw.
 */
const resolve = (folderUri: string, path: string) =>
  uriInside(folderUri, ...path.split('/').filter((name) => name !== '' && name !== '.'));

/** The file work below one folder of the document directory. No path leads out of it. */
export class MobileFileManager {
  readonly baseUri: string;
  private readonly logger = log.getInstance('MobileFileManager');

  constructor(folderName: string) {
    if (!files.documentDirectory) {
      throw new Error('Can not create MobileFileManager: document directory not found');
    }
    this.baseUri = resolve(files.documentDirectory, folderName);
  }

  async upload(requests: FileUploadRequest[], onProgress?: OnTransferProgress, signal?: AbortSignal) {
    this.logger.debug('upload');
    // An abort event that has already fired would not fire again, so an aborted signal is checked
    // before any work starts.
    if (signal?.aborted) throw new UploadCanceledError();
    const progress = combineProgress(requests, onProgress);
    const tasks = cancelOnAbort('upload', this.logger, signal);

    const send = async ({ localFile, uploadId, uploadUrl }: FileUploadRequest, index: number) => {
      if (typeof localFile !== 'string') {
        throw new Error('File is not supported on mobile - Please use URI as string in `localFile` instead');
      }
      await nativeUpload(
        { fileId: uploadId, fileUri: localFile, uploadUrl },
        {
          setUploadTask: (_, task) => tasks.add(task),
          // nativeUpload reports megabytes rounded to two decimals, so 4,691,356 bytes arrive as
          // 4.69 and count as about 4,690,000 here.
          onUploadProgress: (_, { written, total }) =>
            progress.report(index, convertMegabytesToBytes(written), convertMegabytesToBytes(total)),
          onUploadProgressDone: () => progress.finish(index),
        },
      );
    };
    await waitForPromises(requests.map(send)).finally(tasks.release);
  }

  /** An abort, also by the user's going, is no failure: the call ends normally, and none of its files is left. */
  download(requests: FileDownloadRequest[], onProgress?: OnTransferProgress, ownSignal?: AbortSignal) {
    return withUserSignal(async (signal) => {
      await this.createDirectoriesIfNeeded(requests);
      // The abort may have come while the folders were being made; then no task is created.
      if (!signal.aborted) await this.fetchAll(requests, onProgress, signal);
      if (signal.aborted) {
        this.logger.info('Aborting download once completed, cleaning up');
        // The whole request list is used, so files that had already finished go too.
        await this.delete(requests.map((request) => request.relativeUri));
      }
    }, ownSignal);
  }

  async delete(paths: string[]) {
    await waitForPromises(this.toAbsoluteUris(paths).map((uri) => files.delete(uri)));
  }

  async allExists(paths: string[]) {
    return (await waitForPromises(this.toAbsoluteUris(paths).map((uri) => files.exists(uri)))).every(Boolean);
  }

  availableSizeInBytes() {
    return files.freeSpace();
  }

  async listFiles(path: string) {
    return files.list(this.toAbsoluteUri(path));
  }

  toAbsoluteUris(paths: string[]) {
    return paths.map((path) => this.toAbsoluteUri(path));
  }

  toAbsoluteUri(path: string) {
    return resolve(this.baseUri, path);
  }

  async createDirectoriesIfNeeded(requests: FileDownloadRequest[]) {
    // The set makes 'group/a' and 'group/b' ask for their shared folder once.
    const folders = new Set(
      requests.map(({ relativeUri }) => dirnameFromPath(this.toAbsoluteUri(relativeUri))),
    );
    await waitForPromises(Array.from(folders, (folder) => files.makeDirectory(folder)));
  }

  private async fetchAll(
    requests: FileDownloadRequest[],
    onProgress?: OnTransferProgress,
    signal?: AbortSignal,
  ) {
    const progress = combineProgress(requests, onProgress);
    const tasks = cancelOnAbort('download', this.logger, signal);

    const fetchOne = async ({ url, relativeUri }: FileDownloadRequest, index: number) => {
      const uri = this.toAbsoluteUri(relativeUri);
      const task = files.createDownloadTask(url, uri, (written, expected) =>
        progress.report(index, written, expected),
      );
      tasks.add(task);
      const response = await task.run();
      // A missing response passes without an error, so that download() can look at the signal and
      // clean up.
      if (!response || response.status === 200) return;
      // What was saved is an error page, which must never pass for the file.
      await files.delete(uri);
      throw Object.assign(new Error('Error while downloading file'), { respInfo: response.status });
    };
    await waitForPromises(requests.map(fetchOne)).finally(tasks.release);
  }
}
