import { refreshReleaseLists, useCreateReleaseDraftMutation } from '#/core/releaseDrafts';
import { GeneralFailure } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { runMutation } from '#/identity';
import type { ReleaseWizardParams } from '../params';

/** Through the global handle: the sheet or screen that asked may be gone by now. */
export const openWizard = (params: ReleaseWizardParams) => navigate(ScreenName.ReleaseWizard, params);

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
