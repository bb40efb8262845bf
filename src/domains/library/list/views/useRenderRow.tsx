import { closePreviousOpenableListItem } from '#/core/rows';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { AssetType } from '#/identity/schema.generated';
import { keyboard } from '#/platform/keyboard';
import { useLibraryMenu } from '../../actions';
import { LibraryItemView, useLibraryItemOnPress } from '../../rows';
import { useLibraryFolderContext } from '../../place/LibraryFolderContext';

export function useRenderRow(isMiniLibrary: boolean) {
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  const { handleOnPressLibraryItem } = useLibraryItemOnPress({ isMiniLibrary });
  const { displayActionSheetForItem } = useLibraryMenu();

  function openMenu(item: LibraryItemFragment) {
    closePreviousOpenableListItem();
    keyboard.dismiss();
    displayActionSheetForItem(item);
  }

  return ({ item }: { item: LibraryItemFragment }) => (
    <LibraryItemView
      item={item}
      isMiniLibrary={isMiniLibrary}
      isDisabled={isMoveToPickerLibraryFolder && item.type !== AssetType.Folder}
      onPress={handleOnPressLibraryItem}
      onMenuIconPress={() => openMenu(item)}
    />
  );
}
