import { PencilOutlined } from '#/designsystem';
import type { PlainActionItem } from '#/designsystem';
import { closeMenu } from '../closeMenu';
import type { NamedItem } from '../../types';
import { openRenameItemBottomSheet } from './renameItemBottomSheetStore';

const getRenameBottomSheetOption = ({ id, name, type }: NamedItem): PlainActionItem => ({
  text: 'Rename',
  Icon: PencilOutlined,
  async onPress() {
    await closeMenu();
    openRenameItemBottomSheet({ id, name, type });
  },
});

export const useLibraryItemRenameSheet = () => ({ getRenameBottomSheetOption });
