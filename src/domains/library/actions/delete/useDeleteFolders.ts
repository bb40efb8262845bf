/*
 * Deletes a folder on the server and evicts what went with it from the cache. On success the
 * mutation's update function evicts the ids that the server lists; when the folder proves to be
 * gone already, run evicts it itself. No container is named in either case, so no item count is
 * lowered here.
 */
import { useApolloClient } from '@apollo/client/react';
import { EventIds } from '#/foundation/logging';
import { runMutation } from '#/identity';
import { deleteFolderFromLibraryCacheUpdate, evict } from './cacheUpdates';
import { DeleteFolderMutation as DeleteFoldersMutation } from './delete.generated';
import { wasAlreadyDeleted } from './wasAlreadyDeleted';

const eventId = EventIds.DeleteFoldersFailed;

export function useDeleteFolders() {
  const client = useApolloClient();
  const deleteFolders = (folderId: string) =>
    runMutation({
      key: `delete:${folderId}`,
      async run() {
        const deletion = client.mutate({
          mutation: DeleteFoldersMutation,
          variables: { assetIds: folderId },
          update: deleteFolderFromLibraryCacheUpdate,
        });
        // A rejected mutation doesn't reach its update function, so the row is removed here, with
        // just the folder's own id to go by.
        if (await wasAlreadyDeleted(deletion)) evict(client.cache, [folderId]);
      },
      failure: {
        toast: 'An error occurred, could not be deleted',
        log: { message: 'Delete folder error', eventId },
      },
      refusals: {
        CannotDeleteReleasedAudio: {
          toast: 'Oops! This folder has a track that is part of a release and can’t be deleted.',
          log: { message: 'Delete folder not possible because track released', eventId },
        },
      },
    });
  return { deleteFolders };
}
