import { DeleteOutline, openConfirmBottomSheet, type PlainActionItem } from '#/designsystem';
import { navigationRef, ScreenName } from '#/foundation/navigation';
import { AssetType } from '#/identity/schema.generated';
import { getCurrentPlace } from '../currentPlace';
import type { NamedItem } from '../../types';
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

function confirm(item: NamedItem, deleteItem: (item: NamedItem) => Promise<void>) {
  // The deletion can be over before the sheet has gone, and its button can be pressed until then.
  let deletion: Promise<void> | undefined;
  const onPress = () => void (deletion ??= deleteItem(item));
  openConfirmBottomSheet({ ...questionFor(item), submitButton: { onPress } });
}

function leaveFolder(id: string) {
  const { screenName, folderId } = getCurrentPlace();
  if (screenName === ScreenName.LibraryFolder && folderId === id) navigationRef.goBack();
}

export function useLibraryItemDeleteSheet() {
  const { deleteAssets } = useDeleteAssets();
  const { deleteFolders } = useDeleteFolders();

  async function deleteItem({ id, type }: NamedItem) {
    if (type === AssetType.Folder) {
      // Its screen is left whatever the answer. Left first, it doesn't ask for a folder that is gone and show an error.
      leaveFolder(id);
      await deleteFolders(id);
      leaveFolder(id);
    } else if (type === AssetType.Audio || type === AssetType.StudioAi) {
      await deleteAssets({ assets: [{ assetId: id, type }], route: getCurrentPlace() });
    }
  }

  const getDeleteBottomSheetOption = (item: NamedItem): PlainActionItem => ({
    text: 'Delete',
    Icon: DeleteOutline,
    onPress: () => confirm(item, deleteItem),
  });
  return { getDeleteBottomSheetOption };
}
