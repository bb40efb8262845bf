import { showFailure } from '#/designsystem';
import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { pickDocument } from '#/platform/documentPicker';

export const pickFileForUpload = ({ allowedMimeTypes }: { allowedMimeTypes?: string[] } = {}) =>
  pickDocument(allowedMimeTypes);

const isFileTooLargeForUpload = (size = 0) => size > Config.uploadLibraryMaxFileSize;

/** True for a file that is too large, of which the user has then been told. */
export function refuseIfTooLarge({ name, size }: { name: string; size?: number }) {
  if (!isFileTooLargeForUpload(size)) return false;
  log.warn('File too big to upload', EventIds.UploadFileTooBig, undefined, { name, size });
  showFailure(`${name} - File size exceeds limit`);
  return true;
}

/** Gives nothing when the user cancels, the file is too large or the picker fails. */
export async function pickAFile_notThrowable() {
  try {
    const file = await pickFileForUpload({ allowedMimeTypes: ['audio/*'] });
    if (file && !refuseIfTooLarge(file)) return file;
  } catch (error) {
    log.error('Failed to pick file', EventIds.PickFileFailed, error);
  }
  return undefined;
}
