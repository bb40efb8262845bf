import { useImportedAssetsFromStore } from '#/core/pickedAssets';
import { countUploads } from '#/core/upload';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import { useChatUploadFilesFromStore } from '../uploads/chatUploadsStore';
import { useComposer } from './ComposerProvider';

/** What waits belongs to the channel's own composer: a reply and a comment on a track know nothing of it. */
export function useWaitingItems() {
  const { channel, parentId } = useComposer();
  const takesItems = !useViewedAsset() && !parentId;
  const picks = useImportedAssetsFromStore();
  const uploads = useChatUploadFilesFromStore(takesItems ? channel.id : undefined);
  const amountOfPickedItems = takesItems ? picks.length : 0;
  return {
    takesItems,
    amountOfItems: amountOfPickedItems + uploads.length,
    amountOfPickedItems,
    ...countUploads(uploads),
  };
}
