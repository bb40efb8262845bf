/*
 * Supplies the Delete entry of the menu and sees the deletion through once the user has confirmed
 * it. The entry opens a question, whose submit button starts deleteFolder or deleteAssets,
 * depending on the item's type. For an item other than a folder, the search for its container
 * starts along with the question, and its result is read at the press.
 */
import { useApolloClient } from '@apollo/client/react';
import { DeleteOutline, openConfirmBottomSheet, type PlainActionItem } from '#/designsystem';
import { forgetAssetGroup } from '#/foundation/assets';
import { navigationRef, ScreenName } from '#/foundation/navigation';
import { AssetType } from '#/identity/schema.generated';
import { getCurrentPlace } from '../currentPlace';
import type { MenuItem, NamedItem } from '../../types';
import { locateItem } from './locateItem';
import { useDeleteAssets } from './useDeleteAssets';
import { useDeleteFolders } from './useDeleteFolders';

const questionFor = ({ name, type }: NamedItem) =>
  type === AssetType.Folder
    ? {
        title: 'Delete folder?',
        text: `The folder "${name}" and its content including masters will be deleted immediately. You can’t undo this action.`,
      }
    : {
        title: 'Delete item?',
        text: `Are you sure you want to delete "${name}"? This item will be deleted immediately. You can’t undo this action`,
      };

function confirm(item: NamedItem, deleteItem: () => Promise<unknown>) {
  // The deletion can be over before the sheet has gone, and its button can be pressed until then.
  let deletion: Promise<unknown> | undefined;
  // The first press stores the promise and later ones find it, so deleteItem runs once per opened
  // sheet, even if it has failed.
  const onPress = () => void (deletion ??= deleteItem());
  openConfirmBottomSheet({ ...questionFor(item), submitButton: { onPress } });
}

/**
 * Goes back only if the folder's own screen is on top, so a deletion from a list leaves the
 * navigation alone.
 */
function leaveFolder(id: string) {
  const { screenName, folderId } = getCurrentPlace();
  if (screenName === ScreenName.LibraryFolder && folderId === id) navigationRef.goBack();
}

export function useLibraryItemDeleteSheet() {
  const client = useApolloClient();
  const { deleteAssets } = useDeleteAssets();
  const { deleteFolders } = useDeleteFolders();

  async function deleteFolder(id: string) {
    // Its screen is left whatever the answer. Left first, it doesn't ask for a folder that is gone and show an error.
    leaveFolder(id);
    await deleteFolders(id);
    // Does nothing unless the folder's screen has come to the top again while the request ran.
    leaveFolder(id);
  }

  function askToDelete(item: MenuItem) {
    const { id, type, studioAiInfo } = item;
    if (type === AssetType.Folder) return confirm(item, () => deleteFolder(id));
    const getPlace = locateItem(client, id);
    confirm(item, async () => {
      // Narrows the type to the two kinds that deleteAssets is given; other kinds end here without
      // a request.
      if (type !== AssetType.Audio && type !== AssetType.StudioAi) return;
      const isDeleted = await deleteAssets({ assets: [{ assetId: id, type }], route: getPlace() });
      if (isDeleted && studioAiInfo?.projectId) await forgetAssetGroup(studioAiInfo.projectId);
    });
  }

  const getDeleteBottomSheetOption = (item: MenuItem): PlainActionItem => ({
    text: 'Delete',
    Icon: DeleteOutline,
    onPress: () => askToDelete(item),
  });
  return { getDeleteBottomSheetOption };
}
