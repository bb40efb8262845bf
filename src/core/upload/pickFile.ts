import { addNotification } from '#/designsystem';
import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { pickDocument } from '#/platform/documentPicker';

export const pickFileForUpload = ({ allowedMimeTypes }: { allowedMimeTypes?: string[] } = {}) =>
  pickDocument(allowedMimeTypes);

export const isFileTooLargeForUpload = (size = 0) => size > Config.uploadLibraryMaxFileSize;

/** Gives nothing when the user cancels, the file is too large or the picker fails. */
export async function pickAFile_notThrowable() {
  try {
    const file = await pickFileForUpload({ allowedMimeTypes: ['audio/*'] });
    if (!file || !isFileTooLargeForUpload(file.size)) return file;
    const { name, size } = file;
    log.warn('File too big to upload', EventIds.UploadFileTooBig, undefined, { name, size });
    addNotification({ variant: 'danger', content: `${name} - File size exceeds limit` });
  } catch (error) {
    log.error('Failed to pick file', EventIds.PickFileFailed, error);
  }
  return undefined;
}
