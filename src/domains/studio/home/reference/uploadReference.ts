import type { ApolloClient } from '@apollo/client';
import { isUploadCancelledError, MobileFileManager } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import type { PickedFile } from '#/platform/documentPicker/types';
import { RequestStudioJobReferenceUploadInfoMutation } from '../creation.generated';

const defaultFileManager = new MobileFileManager('');

export type UploadWatch = { onProgress: (share: number) => void; signal: AbortSignal };

/** Gives the id under which the backend knows the recording; none when `signal` cancelled the upload. */
export async function uploadReference(
  client: ApolloClient,
  file: PickedFile,
  { onProgress, signal }: UploadWatch,
) {
  try {
    const { data } = await client.mutate({
      mutation: RequestStudioJobReferenceUploadInfoMutation,
      variables: { filename: file.name },
    });
    if (!data) throw new Error('Create studio job audio reference upload failed');
    const { uploadId, uploadUrl } = data.requestStudioJobReferenceUploadInfo;
    await defaultFileManager.upload(
      [{ localFile: file.uri, estimatedSizeInBytes: file.size, uploadUrl, uploadId }],
      // The reports are rounded to 10 kB, and so can exceed the size of a small file.
      ({ progress }) => onProgress(Math.min(progress, 1)),
      signal,
    );
    return uploadId;
  } catch (error) {
    if (isUploadCancelledError(error)) {
      log.info(
        'Canceled studio upload audio reference',
        EventIds.StudioHomeScreenUploadAudioReferenceCanceled,
        error,
      );
      return undefined;
    }
    log.error(
      'Failed to upload studio audio reference',
      EventIds.StudioHomeScreenUploadAudioReference,
      error,
    );
    throw error;
  }
}
