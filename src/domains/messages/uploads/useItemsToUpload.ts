/*
 * Builds the list of things waiting to go into a message, from the store of picked library assets
 * and the store of chat uploads, and removes items from it. The item's id is the only way back to
 * its store, so removal has to look up which one holds it.
 */
import { importAssetStore, setImportedAssets, useImportedAssetsFromStore } from '#/core/pickedAssets';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import {
  chatUploadsStore,
  findUploadFile,
  useChatUploadFilesFromStore,
  useChatUploadFilesProgressFromStore,
} from './chatUploadsStore';
import { pickedItem, uploadItem } from './itemsToUpload';

/**
 * Picked assets come first and are not filtered by channel; only the uploads are.
 */
export function useItemsToUpload(channelId: string | undefined) {
  const importedAssets = useImportedAssetsFromStore();
  const uploads = useChatUploadFilesFromStore(channelId);
  const progress = useChatUploadFilesProgressFromStore();
  return [
    ...importedAssets.map(pickedItem),
    ...uploads.map((upload) => uploadItem(upload, progress.get(upload.id))),
  ];
}

/**
 * An id that is not an upload is taken for an asset; if it is neither, the filter drops nothing.
 */
function doRemoveUploadElement(itemId: string) {
  const { importedAssets } = importAssetStore.getState();
  if (findUploadFile(itemId)) chatUploadsStore.removeUploadFile(itemId);
  else setImportedAssets(importedAssets.filter(({ id }) => id !== itemId));
}

export async function cancelChatUpload({ itemId }: { itemId: string }) {
  try {
    // Removal waits for the cancel, so if that fails the item stays in the list. An asset has no
    // task and is removed directly.
    await findUploadFile(itemId)?.task?.cancel();
    doRemoveUploadElement(itemId);
  } catch (error) {
    showFailure('Upload cancel failed');
    log.error('[Chat] Upload cancel error', EventIds.ChatItemsCancelUploadFailed, error);
  }
}
