import { refreshReleaseLists, useCreateReleaseDraftMutation } from '#/core/releaseDrafts';
import { BottomSheetKeys, dismissBottomSheet, GeneralFailure, watchPlace } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { runMutation, useIsMutationRunning } from '#/identity';
import type { ReleaseWizardParams } from '../params';

const { ACTIONS, CONFIRM, RELEASE_MIGRATION } = BottomSheetKeys;

export const openWizard = (params: ReleaseWizardParams) => navigate(ScreenName.ReleaseWizard, params);

/** Who has gone on to other things meanwhile stays there, and finds the release in their list. */
export async function openWizardAfter(answer: Promise<ReleaseWizardParams>, leaveScreen?: () => void) {
  const isStillHere = watchPlace();
  const params = await answer;
  if (!isStillHere()) return;
  leaveScreen?.();
  openWizard(params);
  // Until its sheet has gone, the pressed button stays busy.
  await Promise.all([ACTIONS, CONFIRM, RELEASE_MIGRATION].map(dismissBottomSheet));
}

const Key = 'createRelease';

export const useIsReleaseStarting = () => useIsMutationRunning(Key);

/** Gives the action that makes a blank draft and opens it. True when that succeeded. */
export function useStartRelease() {
  const { createReleaseDraft } = useCreateReleaseDraftMutation();

  async function createDraft() {
    const releaseId = await createReleaseDraft({ assets: [] });
    refreshReleaseLists();
    return { releaseId };
  }

  return (leaveScreen?: () => void) =>
    runMutation({
      key: Key,
      run: () => openWizardAfter(createDraft(), leaveScreen),
      failure: {
        toast: GeneralFailure,
        log: { message: 'Create new release error', eventId: EventIds.CreateReleaseError },
      },
    });
}
