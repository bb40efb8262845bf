/*
 * Takes deleted items out of the cached library and, where their container is known, lowers its
 * item count. The exported variants reduce their input to a list of ids and hand it to evict,
 * which does the work.
 */
import type { ApolloCache } from '@apollo/client';
import { animateViewsOnNextLayout } from '#/core/rows';
import type { AssetIdentification } from '#/identity/schema.generated';
import {
  getAssetIdsFromAssetIdentification,
  removeItemsFromCache,
  updateLibraryItemAmountCacheUpdate,
} from '../../cache';
import type { DeleteFolderMutation } from './delete.generated';

type Deletion = { assets: AssetIdentification[]; cache: ApolloCache };

/**
 * An empty list returns before anything is touched, so an answer without deleted assets starts no
 * animation.
 */
export function evict(cache: ApolloCache, itemIds: readonly string[], containerId?: string) {
  if (!itemIds.length) return;
  removeItemsFromCache({ cache, itemIds, typename: 'LibraryItem' });
  // Three deleted ids change the container's count by -3, so the list must not hold an id twice.
  if (containerId)
    updateLibraryItemAmountCacheUpdate({ assetId: containerId, cache, amount: -itemIds.length });
  else animateViewsOnNextLayout();
}

export const deleteAudioFileFromFolderCacheUpdate = ({
  folderId,
  assets,
  cache,
}: Deletion & { folderId: string }) => evict(cache, getAssetIdsFromAssetIdentification(assets), folderId);

export const deleteAudioFileFromAlbumCacheUpdate = ({
  albumId,
  assets,
  cache,
}: Deletion & { albumId: string }) => evict(cache, getAssetIdsFromAssetIdentification(assets), albumId);

export const deleteAudioFileFromLibraryCacheUpdate = ({ assets, cache }: Deletion) =>
  evict(cache, getAssetIdsFromAssetIdentification(assets));

export const deleteFolderFromLibraryCacheUpdate = (
  cache: ApolloCache,
  { data }: { data?: DeleteFolderMutation | null },
) => evict(cache, data?.deleteFolders?.deletedAssets ?? []);
