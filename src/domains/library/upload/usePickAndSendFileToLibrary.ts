/*
 * Lets the user pick a file and starts its upload to the library without waiting for it to end.
 */
import { pickAFile_notThrowable } from '#/core/upload';
import { useUploadLibraryFile } from './useUploadLibraryFile';

type Options = { shouldCreatePreview?: boolean; folderId?: string; interactionSource?: string };

export function usePickAndSendFileToLibrary() {
  const { uploadLibraryFile } = useUploadLibraryFile();

  /** True as soon as an upload has started; it goes on by itself. */
  async function pickAndSendFile({ shouldCreatePreview, folderId, interactionSource }: Options = {}) {
    const file = await pickAFile_notThrowable();
    // A file over the size limit has already caused its own toast by now, so nothing is shown
    // here.
    if (!file) return false;
    void uploadLibraryFile(file, {
      shouldMasterAutomatically: shouldCreatePreview,
      folderId,
      interactionSource,
    });
    return true;
  }
  return { pickAndSendFile };
}
