import { pickFileForUpload, refuseIfTooLarge } from '#/core/upload';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import type { PickedFile } from '#/platform/documentPicker/types';
import { getChatAssetType } from './getChatAssetType';

const NotSupported = 'Sorry, this file type is not supported';

/** The words for the user, if the file can't go into a chat. */
function refusalOf(file: PickedFile) {
  const { name, mimeType } = file;
  if (!name) {
    log.warn('File has no name', EventIds.PickedFileHasNoName, undefined, file);
    return NotSupported;
  }
  if (!getChatAssetType(name)) {
    const extraInfos = { fileName: name, mimeType };
    log.warn('Picked not supported file', EventIds.NotSupportedFilePicked, undefined, extraInfos);
    return NotSupported;
  }

  return undefined;
}

/** Gives nothing when the user cancels, the file is refused or the picker fails; the user has been told why. */
export async function pickFile() {
  try {
    const file = await pickFileForUpload();
    if (!file) return undefined;
    const refusal = refusalOf(file);
    if (refusal) showFailure(refusal);
    else if (!refuseIfTooLarge(file)) return file;
  } catch (error) {
    log.error('Failed to pick file', EventIds.PickFileFailed, error);
    showFailure();
  }
  return undefined;
}
