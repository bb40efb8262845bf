import { openActionsBottomSheet, registerMenuHeader } from '#/designsystem';
import { keyboard } from '#/platform/keyboard';
import type { MyReleasesListItemFragment } from '../../releaseList/releaseList.generated';
import { ReleaseListItemMenuHeader } from '../header/ReleaseListItemMenuHeader';
import { useReleaseListItemEditLiveSheet, useReleaseListItemEditReleaseSheet } from './editOptions';
import {
  useReleaseListItemOpenPromolinkSheet,
  useReleaseListItemShareSheet,
  useReleaseListItemTrendsSheet,
} from './promotionOptions';
import {
  useReleaseListItemDeleteSheet,
  useReleaseListItemPauseReleaseSheet,
  useReleaseListItemResumeReleaseSheet,
} from './stateOptions';

registerMenuHeader('release', ReleaseListItemMenuHeader);

export function useReleaseListItemActionMenu() {
  const builders = [
    useReleaseListItemOpenPromolinkSheet().getReleaseListItemOpenPromolinkSheetOption,
    useReleaseListItemShareSheet().getReleaseListItemShareSheetOption,
    useReleaseListItemTrendsSheet().getReleaseListItemTrendsSheetOption,
    useReleaseListItemDeleteSheet().getDeleteReleaseSheetOption,
    useReleaseListItemEditReleaseSheet().getReleaseListItemEditReleaseSheetOption,
    useReleaseListItemPauseReleaseSheet().getReleaseListItemPauseReleaseSheetOption,
    useReleaseListItemResumeReleaseSheet().getReleaseListItemResumeReleaseSheetOption,
    useReleaseListItemEditLiveSheet().getReleaseListItemEditLiveReleaseSheetOption,
  ];

  function displayActionSheetForItem(release: MyReleasesListItemFragment) {
    keyboard.dismiss();
    // The sheet draws the divider under a header by itself.
    openActionsBottomSheet([
      { isHeader: true, item: release },
      ...builders.flatMap((build) => build({ release }) ?? []),
    ]);
  }
  return { displayActionSheetForItem };
}
