import { showFailure } from '#/designsystem';
import { unlessAborted } from '#/foundation/async';
import { dirnameFromPath, formatBytes, uriInside } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { files } from '#/platform/files';
import { copyToAndroidMediaStore, getRemainingDiskFreeSpace, UnfinishedName } from './deviceFiles';
import { downloadBottomSheetStore, toDownloadInfo } from './downloadStore';

type Request = {
  downloadUrl: string;
  fileDestinationURI: string;
  fileName: string;
  /** Asked once, when the storage refuses the address. */
  renewUrl?: () => Promise<string>;
};

const RefusalStatuses = [400, 401, 403];

async function cancelIfTooLarge(neededBytes: number, download: AbortController) {
  try {
    const remainingBytes = await getRemainingDiskFreeSpace();
    if (!(remainingBytes < neededBytes) || download.signal.aborted) return;
    download.abort();
    const [needed, remaining] = [neededBytes, remainingBytes].map((bytes) => formatBytes(bytes, true, 1));
    showFailure(`Not enough storage on device\n(${needed} needed / ${remaining} remaining)`);
  } catch (error) {
    log.error('Remaining disk space failed', EventIds.DiskSpaceValidationFailed, error);
  }
}

/** Gives nothing when the download was cancelled. */
async function transfer(url: string, uri: string, download: AbortController) {
  if (download.signal.aborted) return undefined;
  let spaceCheck: Promise<void> | undefined;
  const task = files.createDownloadTask(url, uri, (written, expected) => {
    downloadBottomSheetStore.setInfo(toDownloadInfo(written, expected));
    if (expected !== 0) spaceCheck ??= cancelIfTooLarge(expected, download);
  });
  download.signal.addEventListener('abort', () => {
    task
      .cancel()
      .catch((error: unknown) =>
        log.warn('[Download] Cancel download failed', EventIds.DownloadError, error),
      );
  });
  const response = await task.run();
  await spaceCheck;
  return download.signal.aborted ? undefined : response;
}

async function transferWithRenewal(
  { downloadUrl, renewUrl }: Request,
  uri: string,
  download: AbortController,
) {
  const response = await transfer(downloadUrl, uri, download);
  if (!response || !renewUrl || !RefusalStatuses.includes(response.status)) return response;
  // What has been counted so far was the refusal's own page.
  downloadBottomSheetStore.clearInfo();
  const renewed = await unlessAborted(renewUrl(), download.signal);
  return renewed ? transfer(renewed, uri, download) : undefined;
}

/**
 * True when the file is complete and copied, false when it was cancelled. The file gets its name last,
 * so one that exists is whole, even after the process was killed.
 */
export async function fetchFile(request: Request, download: AbortController) {
  const { fileDestinationURI, fileName } = request;
  const filePath = uriInside(dirnameFromPath(fileDestinationURI), UnfinishedName);
  const user = getUserSignal();
  try {
    const response = await transferWithRenewal(request, filePath, download);
    if (!response) return false;
    const { status, mimeType } = response;
    if (status !== 200) throw Object.assign(new Error('[Download] Response status is not 200'), { status });
    await copyToAndroidMediaStore({ fileName, filePath, mimeType });
    await files.rename(filePath, fileDestinationURI);
    return !download.signal.aborted;
  } finally {
    // Should this fail, the next download of the item writes over the rest.
    await Promise.allSettled([files.delete(filePath)]);
    if (!user.aborted) downloadBottomSheetStore.reset();
  }
}
