import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { addNotification } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { runMutation, useIsMutationRunning } from '#/identity';
import { AssetType } from '#/identity/schema.generated';
import { watchItemCount } from '../itemCount';
import { keepingShownLists, showArrival } from '../shownLists';
import type { NamedItem } from '../../types';
import {
  moveAudioFileFromFolderCacheUpdate,
  moveAudioFileFromLibraryCacheUpdate,
  removeQueriesFromCache,
} from './cacheUpdates';
import { MoveToFolderMutation, MoveToRootFolderMutation } from './move.generated';
import { goBackToOriginFolder, openFolder, rebuildFolderStack } from './moveNavigation';

type Item = Pick<NamedItem, 'id' | 'type'>;
/** The item leaves `parentId`, and the user returns to `currentFolderId`. Neither has an id at the top. */
type Move = { item: Item; parentId: string | undefined; currentFolderId: string | undefined };
type ToFolder = Move & { folder: Pick<NamedItem, 'id' | 'name'> };
type ToRoot = Move & { parentId: string };

const keyOf = (id: string | undefined) => `move:${id}`;

export const useIsMoving = (id: string | undefined) => useIsMutationRunning(keyOf(id));

const isFolder = ({ type }: Item) => type === AssetType.Folder;
const notMoved = (item: Item, target: string) =>
  `An error occurred. Your ${isFolder(item) ? 'folder' : 'file'} was not moved to ${target}`;
const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);

function tellMoved(item: Item, name: string, folderId?: string) {
  const content = `${isFolder(item) ? 'Folder' : 'File'} moved to "${name}"`;
  addNotification({ variant: 'success', content, onPress: () => openFolder(folderId) });
}

async function moveToFolder(client: ApolloClient, { item, parentId, currentFolderId, folder }: ToFolder) {
  const { cache } = client;
  const assets = [{ assetId: item.id, type: item.type }];
  const isCountNew = watchItemCount(cache, parentId);
  const { data } = await client.mutate({
    mutation: MoveToFolderMutation,
    variables: { folderId: folder.id, assets },
  });

  const path = [...(data?.moveToFolder?.parents?.map(({ id }) => id) ?? []), folder.id];
  if (parentId) {
    const doNotUpdateFolderItemAmount = isCountNew() || isFolder(item);
    moveAudioFileFromFolderCacheUpdate({
      fromFolderId: parentId,
      assets,
      cache,
      path,
      doNotUpdateFolderItemAmount,
    });
  } else moveAudioFileFromLibraryCacheUpdate({ assets, cache, path });
  keepingShownLists(client, folder.id, () =>
    removeQueriesFromCache({
      cache,
      queryName: 'folderContent',
      queryParameter: { name: 'folderId', value: folder.id },
    }),
  );
  showArrival(client, { itemId: item.id, folderId: folder.id });

  if (currentFolderId === item.id) rebuildFolderStack([...path, item.id]);
  tellMoved(item, folder.name, folder.id);
}

async function moveToRoot(client: ApolloClient, { item, parentId, currentFolderId }: ToRoot) {
  const assets = [{ assetId: item.id, type: item.type }];
  await client.mutate({
    mutation: MoveToRootFolderMutation,
    variables: { folderId: parentId, assets },
  });

  // The answer has brought the count of the folder that was left.
  moveAudioFileFromFolderCacheUpdate({
    fromFolderId: parentId,
    assets,
    path: [],
    cache: client.cache,
    doNotUpdateFolderItemAmount: true,
  });
  showArrival(client, { itemId: item.id });

  if (currentFolderId === item.id) rebuildFolderStack([item.id]);
  tellMoved(item, 'My library');
}

export function useMoveToFolder() {
  const client = useApolloClient();

  function doMoveToFolder(move: ToFolder) {
    const { item, folder, currentFolderId } = move;
    const inputsValues = { assetId: item.id, assetType: item.type, folderId: folder.id };
    return runMutation({
      key: keyOf(item.id),
      run: () => moveToFolder(client, move).finally(() => goBackToOriginFolder(currentFolderId)),
      failure: (error) => ({
        toast: notMoved(item, `"${folder.name}" folder`),
        log: {
          message: 'Error while moving file to folder',
          eventId: EventIds.MoveToFolderResponseError,
          extraInfos: { errorMessage: messageOf(error), inputsValues },
        },
      }),
    });
  }
  return { doMoveToFolder };
}

export function useMoveToRootFolder() {
  const client = useApolloClient();

  function doMoveToRootFolder(move: ToRoot) {
    const { item, parentId, currentFolderId } = move;
    const inputsValues = { assetIds: [item.id], assetTypes: [item.type], folderId: parentId };
    return runMutation({
      key: keyOf(item.id),
      run: () => moveToRoot(client, move).finally(() => goBackToOriginFolder(currentFolderId)),
      failure: (error) => ({
        toast: notMoved(item, '"My library"'),
        log: {
          message: 'Error while moving file to "Root" folder',
          eventId: EventIds.MoveToRootFolderResponseError,
          extraInfos: { errorMessage: messageOf(error), inputsValues },
        },
      }),
    });
  }
  return { doMoveToRootFolder };
}
