import { refreshReleaseLists, useCreateReleaseDraftMutation } from '#/core/releaseDrafts';
import { GeneralFailure } from '#/designsystem';
import { hideUnblockedSheets } from '#/designsystem/sheets/host/sheetHost';
import { EventIds } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { runMutation } from '#/identity';
import type { ReleaseWizardParams } from '../params';

/** The sheet or screen that asked may be gone by now, and another sheet may be open in its place. */
export function openWizard(params: ReleaseWizardParams) {
  navigate(ScreenName.ReleaseWizard, params);
  hideUnblockedSheets();
}

/** Gives the action that makes a blank draft and opens it. True when that succeeded. */
export function useStartRelease() {
  const { createReleaseDraft } = useCreateReleaseDraftMutation();
  return () =>
    runMutation({
      key: 'createRelease',
      async run() {
        openWizard({ releaseId: await createReleaseDraft({ assets: [] }) });
        refreshReleaseLists();
      },
      failure: {
        toast: GeneralFailure,
        log: { message: 'Create new release error', eventId: EventIds.CreateReleaseError },
      },
    });
}
