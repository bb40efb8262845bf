import { useApolloClient } from '@apollo/client/react';
import { showArrival } from '../../actions/shownLists';
import { CreateFolderMutation } from './createFolder.generated';

type NewFolder = { folderName: string; parentFolderId?: string };

export function useCreateFolder() {
  const client = useApolloClient();

  async function handleCreateFolder({ folderName, parentFolderId }: NewFolder) {
    const { data } = await client.mutate({
      mutation: CreateFolderMutation,
      variables: { name: folderName, assetIds: [], parentId: parentFolderId },
    });
    const folder = data?.createFolder;
    if (!folder?.id) throw new Error('Error while creating folder', { cause: { parentFolderId } });
    showArrival(client, { itemId: folder.id, folderId: parentFolderId });
    return { id: folder.id, name: folder.name };
  }
  return { handleCreateFolder };
}
