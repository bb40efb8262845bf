import { MoveToFolderOutlined } from '#/designsystem';
import type { PlainActionItem } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getCurrentPlace } from '../currentPlace';
import type { NamedItem } from '../../types';
import { setLibraryMoveToPickerItemsStoreData } from './libraryMoveToPickerItemsStore';

function openLibraryMoveToPickerScreen(
  { type, id, name }: NamedItem,
  close: () => Promise<void>,
): PlainActionItem {
  const currentFolderId = getCurrentPlace().folderId;
  return {
    text: 'Move to...',
    Icon: MoveToFolderOutlined,
    async onPress() {
      await close();
      setLibraryMoveToPickerItemsStoreData({ libraryItem: { type, id, name }, currentFolderId });
      navigate(ScreenName.MoveToPickerLibraryStack, { screen: ScreenName.MoveToPickerLibraryRoot });
    },
  };
}

export const useLibraryMoveToPickerScreen = () => ({ openLibraryMoveToPickerScreen });
