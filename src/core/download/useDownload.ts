import { BottomSheetKeys, dismissBottomSheet, showFailure, watchPlace } from '#/designsystem';
import { unlessAborted } from '#/foundation/async';
import type { Asset } from '#/foundation/assets';
import { isSafeName } from '#/foundation/files';
import { EventIds } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { share } from '#/platform/share';
import { checkIfFileAlreadyExist, createPathIfNeeded, getFilePath, hasDownload } from './deviceFiles';
import { downloadBottomSheetStore, openDownloadBottomSheet } from './downloadStore';
import { fetchFile } from './fetchFile';
import { getFileNameFromS3Url } from './getFileNameFromS3Url';

async function addressOf(asset: Asset, options?: { isRenewal: boolean }) {
  const { url } = await asset.resolveUrl(options);
  if (!url) throw new Error(`Download url not found for asset with ID: ${asset.id}`);
  return url;
}

/** How long the menu alone may show that the address of a file on the device is asked for. */
const MenuWaitMs = 1000;

async function saveAndShare(asset: Asset, download: AbortController) {
  const { signal } = download;
  const isStillHere = watchPlace();
  /** The sheet keeps the member where they are. Before it has come they may leave the menu, and wait no more. */
  const isAwaited = () => isStillHere() || downloadBottomSheetStore.isSheetVisible();
  const patienceMs = (await hasDownload(asset.id)) ? MenuWaitMs : 0;
  const sheet = setTimeout(() => (isAwaited() ? openDownloadBottomSheet() : download.abort()), patienceMs);
  const downloadUrl = await unlessAborted(addressOf(asset), signal).finally(() => clearTimeout(sheet));
  if (!downloadUrl || !isAwaited()) return;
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
