/*
 * Joins the layout of the library menu to the entries that carry it out, and opens the result as a
 * bottom sheet. useMenuEntries gathers one builder per entry name, largely from the hooks of the
 * single actions. displayActionSheetForItem asks getMenuLayout for the names, calls the builder of
 * each with the item and puts a header in front.
 */
import { useApolloClient } from '@apollo/client/react';
import { DownloadProgress, LibraryAsset, useDownload } from '#/core/download';
import { type ActionItem, openActionsBottomSheet, registerMenuHeader, StartOutlined } from '#/designsystem';
import { navigationRef } from '#/foundation/navigation';
import { closeMenu } from '../closeMenu';
import { useLibraryItemDeleteSheet } from '../delete/useLibraryItemDeleteSheet';
import { LibraryListItemMenuHeader } from '../info/LibraryListItemMenuHeader';
import {
  useLibraryItemGetStemsSheet,
  useLibraryItemMasterSheet,
  useLibraryItemReviseMasterSheet,
} from '../master/masteringEntries';
import { useLibraryMoveToPickerScreen } from '../move/useLibraryMoveToPickerScreen';
import { useLibraryItemReleaseSheet } from '../release/useLibraryItemReleaseSheet';
import { useLibraryItemRenameSheet } from '../rename/useLibraryItemRenameSheet';
import { getSendToChannelOption, getSendToChatOption } from '../send/sendEntries';
import { useLibraryItemNativeShare } from '../../share/useLibraryItemNativeShare';
import type { MenuItem } from '../../types';
import { getMenuLayout, type MenuEntryName } from './menuLayout';

// Runs when the module is loaded, and so before displayActionSheetForItem can open a sheet with an
// item header.
registerMenuHeader('library', LibraryListItemMenuHeader);

/**
 * The Record type demands a builder for each MenuEntryName, so a name added to the layout won't
 * compile until it has one here. Some hooks are called inside the object literal; they must stay
 * unconditional, as React relies on their order.
 */
function useMenuEntries(): Record<MenuEntryName, (item: MenuItem) => ActionItem> {
  const client = useApolloClient();
  const { downloadFile } = useDownload();
  const { handleNativeShare } = useLibraryItemNativeShare();
  const { getReviseMasterBottomSheetOption } = useLibraryItemReviseMasterSheet();
  const { openLibraryMoveToPickerScreen } = useLibraryMoveToPickerScreen();
  return {
    divider: () => ({ isDivider: true }),
    master: useLibraryItemMasterSheet().getMasterBottomSheetOption,
    revise: ({ id }) => getReviseMasterBottomSheetOption(id),
    stems: useLibraryItemGetStemsSheet().getStemsBottomSheetOption,
    sendToChat: getSendToChatOption,
    sendToChannel: getSendToChannelOption,
    // handleNativeShare is called while the menu is being built and returns the handler for the
    // press.
    share: (item) => ({ text: 'Share', Icon: StartOutlined, onPress: handleNativeShare(item) }),
    release: useLibraryItemReleaseSheet().getReleaseBottomSheetOption,
    download: ({ id, name }) => ({
      text: 'Download',
      Icon: DownloadProgress,
      onPress: () => downloadFile(new LibraryAsset(id, client), name),
    }),
    rename: useLibraryItemRenameSheet().getRenameBottomSheetOption,
    move: (item) => openLibraryMoveToPickerScreen(item, closeMenu),
    delete: useLibraryItemDeleteSheet().getDeleteBottomSheetOption,
  };
}

/** The one menu of a library item: from its row, from the player, and from the header of its own screen. */
export function useLibraryMenu() {
  const entries = useMenuEntries();

  function displayActionSheetForItem(item: MenuItem) {
    // The route is read when the menu opens, so the layout fits the screen on top at that moment
    // and not the one at the last render.
    const layout = getMenuLayout(item, navigationRef.getCurrentRoute()?.name);
    openActionsBottomSheet([{ isHeader: true, item }, ...layout.map((name) => entries[name](item))]);
  }
  return { displayActionSheetForItem };
}
