/*
 * Deletes assets on the server, then brings the cache and the player in line with it.
 * useDeleteAssets wraps the work in runMutation with the texts for a failure and a refusal;
 * deleteAndForget sends the mutation, evicts the rows and tells the player. An error that
 * wasAlreadyDeleted doesn't recognise leaves the cache and the player untouched.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { updatePlayerAfterDelete } from '#/core/player';
import { EventIds } from '#/foundation/logging';
import { runMutation } from '#/identity';
import { AssetType, type AssetIdentification } from '#/identity/schema.generated';
import { watchItemCount } from '../itemCount';
import {
  deleteAudioFileFromAlbumCacheUpdate,
  deleteAudioFileFromFolderCacheUpdate,
  deleteAudioFileFromLibraryCacheUpdate,
} from './cacheUpdates';
import { DeleteAssetsMutation } from './delete.generated';
import { wasAlreadyDeleted } from './wasAlreadyDeleted';

type Deletion = { assets: AssetIdentification[]; route?: { folderId?: string; albumId?: string } };

const eventId = EventIds.DeleteAssetsFailed;

async function deleteAndForget(client: ApolloClient, { assets, route }: Deletion) {
  const { cache } = client;
  // The folder wins over the album here and in the choice below, so the count watched is the count
  // lowered.
  const isCountNew = watchItemCount(cache, route?.folderId ?? route?.albumId);
  const wasGone = await wasAlreadyDeleted(
    client.mutate({ mutation: DeleteAssetsMutation, variables: { assets } }),
  );

  // The count is lowered only when this request did the deleting and no event has changed the
  // count meanwhile. If it was 5 before and reads 4 now, the ids stay undefined, and the rows go
  // without a step down to 3.
  const { folderId, albumId } = (!wasGone && !isCountNew() && route) || {};
  if (folderId) deleteAudioFileFromFolderCacheUpdate({ folderId, assets, cache });
  else if (albumId) deleteAudioFileFromAlbumCacheUpdate({ albumId, assets, cache });
  else deleteAudioFileFromLibraryCacheUpdate({ assets, cache });
  await updatePlayerAfterDelete(assets.filter(({ type }) => type === AssetType.Audio));
}

export function useDeleteAssets() {
  const client = useApolloClient();
  const deleteAssets = (deletion: Deletion) =>
    runMutation({
      key: `delete:${deletion.assets.map(({ assetId }) => assetId).join()}`,
      run: () => deleteAndForget(client, deletion),
      failure: {
        toast: 'An error occurred, could not be deleted',
        log: { message: 'Delete asset error', eventId },
      },
      refusals: {
        CannotDeleteReleasedAudio: {
          toast: "Oops! This track is released and can't be deleted.",
          log: { message: 'Delete asset not possible because released', eventId },
        },
      },
    });
  return { deleteAssets };
}
