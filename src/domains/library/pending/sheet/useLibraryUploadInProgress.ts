/*
 * Joins a pending item with the progress its upload reports under the same id, for a row to draw.
 * Without such progress, or once the item is no running upload, the share and the copy are left
 * out.
 */
import { useUploadFilesProgressFromLibraryUploadsStore } from '../../upload/libraryUploadsStore';
import { isRunningUpload, type PendingItem } from '../mapRequiredPendingItemsData';

export function useLibraryUploadInProgress(item: PendingItem) {
  const progress = useUploadFilesProgressFromLibraryUploadsStore(item.id);
  if (!progress || !isRunningUpload(item)) return { isItemUploading: false };
  const { written, total } = progress;
  return {
    isItemUploading: true,
    itemUploadProgress: written / total,
    copyForUploadingItem: `Uploading… ${written}MB / ${total}MB`,
  };
}
