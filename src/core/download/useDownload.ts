import { BottomSheetKeys, dismissBottomSheet, showFailure } from '#/designsystem';
import { unlessAborted } from '#/foundation/async';
import type { Asset } from '#/foundation/assets';
import { isSafeName } from '#/foundation/files';
import { EventIds } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { share } from '#/platform/share';
import { checkIfFileAlreadyExist, createPathIfNeeded, getFilePath } from './deviceFiles';
import { downloadBottomSheetStore, openDownloadBottomSheet } from './downloadStore';
import { fetchFile } from './fetchFile';
import { getFileNameFromS3Url } from './getFileNameFromS3Url';

async function addressOf(asset: Asset, options?: { isRenewal: boolean }) {
  const { url } = await asset.resolveUrl(options);
  if (!url) throw new Error(`Download url not found for asset with ID: ${asset.id}`);
  return url;
}

/** A file on the device is shared at once, without the sheet. But a slow answer needs its "Cancel". */
const SheetAfterMs = 1000;

async function saveAndShare(asset: Asset, download: AbortController) {
  const { signal } = download;
  const sheet = setTimeout(openDownloadBottomSheet, SheetAfterMs);
  const downloadUrl = await unlessAborted(addressOf(asset), signal).finally(() => clearTimeout(sheet));
  if (!downloadUrl) return;
  // Names come from other members' uploads too, and may be "..".
  const givenName = getFileNameFromS3Url(downloadUrl);
  const fileName = isSafeName(givenName) ? givenName : asset.id;
  const { folderPath, fullPath } = getFilePath({ itemId: asset.id, fileName });

  if (!(await checkIfFileAlreadyExist(fullPath))) {
    await createPathIfNeeded(folderPath);
    if (signal.aborted) return;
    openDownloadBottomSheet();
    const renewUrl = () => addressOf(asset, { isRenewal: true });
    const request = { downloadUrl, fileDestinationURI: fullPath, fileName, renewUrl };
    if (!(await fetchFile(request, download))) return;
  }
  await Promise.all([BottomSheetKeys.ACTIONS, BottomSheetKeys.DOWNLOAD].map(dismissBottomSheet));
  if (!signal.aborted) await share.file(fullPath);
}

/** Saves the file to the device and offers it for sharing. One at a time; a failure ends in a toast. */
export async function downloadFile(asset: Asset) {
  if (downloadBottomSheetStore.getState().isInProgress) return;
  downloadBottomSheetStore.setIsInProgress(true);
  const user = getUserSignal();
  const download = new AbortController();
  const cancel = () => download.abort();
  user.addEventListener('abort', cancel);
  downloadBottomSheetStore.setCancelDownload(async () => cancel());
  try {
    await saveAndShare(asset, download);
  } catch (error) {
    if (user.aborted) return;
    showFailure();
    logErrorOrWarnIfNetworkIssue('Download file error', EventIds.DownloadError, error);
  } finally {
    user.removeEventListener('abort', cancel);
  }
  // The store and the sheet may be the next user's by now.
  if (user.aborted) return;
  downloadBottomSheetStore.setIsInProgress(false);
  await dismissBottomSheet(BottomSheetKeys.DOWNLOAD);
}

export const useDownload = () => ({ downloadFile });
