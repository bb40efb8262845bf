import { refreshReleaseLists, useCreateReleaseDraftMutation } from '#/core/releaseDrafts';
import { EventIds } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import { runMutation } from '#/identity';
import { GeneralFailure } from '../errors';
import type { ReleaseWizardParams } from '../params';

/** The sheet or screen that asked may be gone by then. Only a change of member keeps the wizard shut. */
export async function openWizardAfter(preparation: Promise<ReleaseWizardParams>) {
  const userSignal = getUserSignal();
  const params = await preparation;
  if (!userSignal.aborted) navigate(ScreenName.ReleaseWizard, params);
}

/** Gives the action that makes a blank draft and opens it. True when that succeeded. */
export function useStartRelease() {
  const { createReleaseDraft } = useCreateReleaseDraftMutation();
  return () =>
    runMutation({
      key: 'createRelease',
      async run() {
        await openWizardAfter(createReleaseDraft({ assets: [] }).then((releaseId) => ({ releaseId })));
        refreshReleaseLists();
      },
      failure: {
        toast: GeneralFailure,
        log: { message: 'Create new release error', eventId: EventIds.CreateReleaseError },
      },
    });
}
