import { MeatballsFilled } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { keyboard } from '#/platform/keyboard';
import { useCurrentItemFromStore } from '../store/playerStore';
import { EmptyMenuButton, MenuButton } from './MenuButton';

/** The menus belong to the library and the chat. Where one is not given, its items have no menu button. */
export type ItemMenus = {
  displayActionSheetForItem?: (libraryItem: LibraryItemFragment) => unknown;
  displayActionSheetForAsset?: (chatAssetId: string, name?: string) => unknown;
};

export function MenuIcon({ displayActionSheetForItem, displayActionSheetForAsset }: ItemMenus) {
  const { id: assetId, title, libraryItem } = useCurrentItemFromStore().currentItem ?? {};
  const openMenu = libraryItem
    ? displayActionSheetForItem && (() => displayActionSheetForItem(libraryItem))
    : displayActionSheetForAsset && assetId && (() => displayActionSheetForAsset(assetId, title));
  if (!openMenu) return <EmptyMenuButton />;
  return (
    <MenuButton
      accessibilityLabel="More actions"
      Icon={MeatballsFilled}
      onPress={() => {
        keyboard.dismiss();
        return openMenu();
      }}
    />
  );
}
