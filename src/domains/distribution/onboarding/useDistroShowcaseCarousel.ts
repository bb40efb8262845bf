import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { navigate, ScreenName } from '#/foundation/navigation';
import { openReleaseMigrationBottomSheet } from '../import/releaseMigrationBottomSheetStore';
import { useMyReleasesQuery } from '../releaseList/useMyReleasesQuery';
import { useStartRelease } from '../wizard/openWizard';

/** With a mark it opens only once, until the mark's owner clears it. */
export function useOpenDistroShowcase() {
  const { computed, actions } = useMyReleasesQuery();
  const { hasNoReleases } = computed;
  function handleOpen(mark?: RefObject<boolean>) {
    if (!hasNoReleases || mark?.current) return;
    if (mark) mark.current = true;
    navigate(ScreenName.DistributionOnboarding);
  }
  return { hasNoReleases, lookAgain: actions.refetch, handleOpen };
}

export function useDistroShowcaseCarousel() {
  const navigation = useNavigation();
  const startRelease = useStartRelease();

  function handleClose() {
    // A second press would close what lies underneath.
    if (navigation.isFocused()) navigation.goBack();
  }

  function importRelease() {
    handleClose();
    openReleaseMigrationBottomSheet();
  }

  const createNewReleaseAndOpenWizard = () => startRelease(handleClose);
  return { handleClose, importRelease, createNewReleaseAndOpenWizard };
}
