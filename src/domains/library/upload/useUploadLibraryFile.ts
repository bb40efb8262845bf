import { useApolloClient } from '@apollo/client/react';
import type { PickedFile } from '#/platform/documentPicker/types';
import { uploadLibraryFile, type UploadOptions } from './uploadLibraryFile';

export function useUploadLibraryFile() {
  const client = useApolloClient();
  return {
    uploadLibraryFile: (file: PickedFile, options?: UploadOptions) =>
      uploadLibraryFile(client, file, options),
  };
}
