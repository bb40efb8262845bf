/*
 * Gathers the library's bottom sheets into one element without props, to be mounted together.
 */
import { AssetPlayerV2BottomSheet } from '#/core/player/sheet/AssetPlayerV2BottomSheet';
import { LibraryItemInfo, useLibraryMenu } from './actions';
import { RenameItemBottomSheet } from './actions/rename/RenameItemBottomSheet';
import { CreateFolderBottomSheet } from './create/folder/CreateFolderBottomSheet';
import { LibraryFiltersBottomSheet } from './filters/LibraryFiltersBottomSheet';
import { PendingItemsBottomSheet } from './pending/sheet/PendingItemsBottomSheet';

/**
 * A component of its own, so that a state change inside useLibraryMenu redraws the player sheet
 * without redrawing its siblings in Sheets.
 */
function PlayerSheet() {
  return <AssetPlayerV2BottomSheet ItemInfo={LibraryItemInfo} {...useLibraryMenu()} />;
}

export function Sheets() {
  return (
    <>
      <PendingItemsBottomSheet />
      <LibraryFiltersBottomSheet />
      <PlayerSheet />
      <CreateFolderBottomSheet />
      <RenameItemBottomSheet />
    </>
  );
}
