import { BottomSheetKeys, dismissBottomSheet, showFailure } from '#/designsystem';
import type { Asset } from '#/foundation/assets';
import { isSafeName } from '#/foundation/files';
import { EventIds } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { share } from '#/platform/share';
import { checkIfFileAlreadyExist, createPathIfNeeded, getFilePath } from './deviceFiles';
import { downloadBottomSheetStore } from './downloadStore';
import { fetchFile } from './fetchFile';
import { getFileNameFromS3Url } from './getFileNameFromS3Url';

async function addressOf(asset: Asset, options?: { isRenewal: boolean }) {
  const { url } = await asset.resolveUrl(options);
  if (!url) throw new Error(`Download url not found for asset with ID: ${asset.id}`);
  return url;
}

async function saveAndShare(asset: Asset, user: AbortSignal) {
  const downloadUrl = await addressOf(asset);
  // Names come from other members' uploads too, and may be "..".
  const givenName = getFileNameFromS3Url(downloadUrl);
  const fileName = isSafeName(givenName) ? givenName : asset.id;
  const { folderPath, fullPath } = getFilePath({ itemId: asset.id, fileName });

  if (await checkIfFileAlreadyExist(fullPath)) {
    await dismissBottomSheet(BottomSheetKeys.ACTIONS);
    return user.aborted ? undefined : share.file(fullPath);
  }
  await createPathIfNeeded(folderPath);
  if (user.aborted) return;
  void dismissBottomSheet(BottomSheetKeys.ACTIONS);
  const renewUrl = () => addressOf(asset, { isRenewal: true });
  const isComplete = await fetchFile({ downloadUrl, fileDestinationURI: fullPath, fileName, renewUrl });
  await dismissBottomSheet(BottomSheetKeys.DOWNLOAD);
  if (isComplete && !user.aborted) await share.file(fullPath);
}

/** Saves the file to the device and offers it for sharing. One at a time; a failure ends in a toast. */
export async function downloadFile(asset: Asset) {
  if (downloadBottomSheetStore.getState().isInProgress) return;
  downloadBottomSheetStore.setIsInProgress(true);
  const user = getUserSignal();
  try {
    await saveAndShare(asset, user);
  } catch (error) {
    if (user.aborted) return;
    showFailure();
    logErrorOrWarnIfNetworkIssue('Download file error', EventIds.DownloadError, error);
  }
  // The store and the sheet may be the next user's by now.
  if (user.aborted) return;
  downloadBottomSheetStore.setIsInProgress(false);
  await dismissBottomSheet(BottomSheetKeys.DOWNLOAD);
}

export const useDownload = () => ({ downloadFile });
