/*
 * Decides what a press on a library item does from the place where its list is shown. The returned
 * handler dismisses the keyboard, then tries the move-to picker, the mini library and the full
 * library in that order. The mini library opens folders and albums in its own screens, while an
 * audio item is stored as an imported asset and the modal closes.
 */
import { addImportedAsset } from '#/core/pickedAssets';
import { navigate, ScreenName } from '#/foundation/navigation';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { AssetType } from '#/identity/schema.generated';
import { keyboard } from '#/platform/keyboard';
import { useLibraryFolderContext } from '../../place/LibraryFolderContext';
import { useCloseModal } from '../../mastering/useCloseModal';
import { handleLibraryItemOnPress } from './handleLibraryItemOnPress';
import { toImportedAsset } from './toImportedAsset';

function useMiniLibraryOnPress() {
  const closeMiniLibrary = useCloseModal();

  function handleMiniLibraryItemOnPress(item: LibraryItemFragment) {
    // Other types, such as a Studio AI project, match no branch, so pressing them here does
    // nothing.
    if (item.type === AssetType.Folder) navigate(ScreenName.MiniLibraryFolder, { folderId: item.id });
    else if (item.type === AssetType.Album) navigate(ScreenName.MiniLibraryAlbum, { albumId: item.id });
    else if (item.type === AssetType.Audio) {
      addImportedAsset(toImportedAsset(item));
      closeMiniLibrary();
    }
  }
  return { handleMiniLibraryItemOnPress };
}

export function useLibraryItemOnPress({ isMiniLibrary }: { isMiniLibrary?: boolean }) {
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  const { handleMiniLibraryItemOnPress } = useMiniLibraryOnPress();

  async function handleOnPressLibraryItem(item: LibraryItemFragment) {
    keyboard.dismiss();
    // Must precede the mini check: a picker list can carry isMiniLibrary too, and would otherwise
    // open MiniLibraryFolder.
    if (isMoveToPickerLibraryFolder) navigate(ScreenName.MoveToPickerLibraryFolder, { folderId: item.id });
    else if (isMiniLibrary) handleMiniLibraryItemOnPress(item);
    else await handleLibraryItemOnPress(item);
  }
  return { handleOnPressLibraryItem };
}
