/*
 * Offers a header button that opens the sheet for a new folder, passing on the parent folder and
 * whether files are being moved. The keyboard is dismissed first so that it isn't left up with the
 * sheet.
 */
import { FolderPlusOutlined, palette, TouchableIcon } from '#/designsystem';
import { headerEdgeInset } from '#/platform/header';
import { keyboard } from '#/platform/keyboard';
import { openCreateFolderBottomSheet } from '../create';

type Props = { parentFolderId?: string; isMovingFiles?: boolean };

export function CreateFolderNavAction({ parentFolderId, isMovingFiles = false }: Props) {
  function openSheet() {
    keyboard.dismiss();
    openCreateFolderBottomSheet({ parentFolderId, isMovingFiles });
  }
  return (
    <TouchableIcon
      accessibilityLabel="New folder"
      Icon={FolderPlusOutlined}
      size={28}
      color={palette.neutral[100]}
      onPress={openSheet}
      style={{ marginRight: headerEdgeInset }}
    />
  );
}
