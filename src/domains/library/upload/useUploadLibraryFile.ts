/*
 * Binds uploadLibraryFile to the Apollo client and the two multipart mutations, so callers pass
 * just a file and options. Progress and outcome are kept in the uploads store, not here.
 */
import { useApolloClient } from '@apollo/client/react';
import type { PickedFile } from '#/platform/documentPicker/types';
import { useCompleteLibraryMultipartUpload, useCreateLibraryMultipartUpload } from './multipartUpload';
import { uploadLibraryFile, type UploadOptions } from './uploadLibraryFile';

export function useUploadLibraryFile() {
  const backend = {
    client: useApolloClient(),
    ...useCreateLibraryMultipartUpload(),
    ...useCompleteLibraryMultipartUpload(),
  };
  return {
    uploadLibraryFile: (file: PickedFile, options?: UploadOptions) =>
      uploadLibraryFile(backend, file, options),
  };
}
