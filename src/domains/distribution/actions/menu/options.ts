import {
  BottomSheetKeys,
  dismissBottomSheet,
  openConfirmBottomSheet,
  type ActionItem,
  type ConfirmProps,
} from '#/designsystem';
import type { MyReleasesListItemFragment } from '../../releaseList/releaseList.generated';

/** Gives nothing when the release doesn't allow the action. */
export type OptionBuilder = (subject: { release: MyReleasesListItemFragment }) => ActionItem | undefined;

/** A press that leads elsewhere waits for the menu to go, so that nothing opens underneath it. */
export const afterMenu = (next: () => unknown) => async () => {
  await dismissBottomSheet(BottomSheetKeys.ACTIONS);
  await next();
};

export const askFirst = (question: ConfirmProps) => afterMenu(() => openConfirmBottomSheet(question));
