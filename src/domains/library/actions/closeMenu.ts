import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';

/** Resolves once the menu has left the screen, so that what follows doesn't open underneath it. */
export const closeMenu = () => dismissBottomSheet(BottomSheetKeys.ACTIONS);
