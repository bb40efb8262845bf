import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { refreshReleaseLists } from '#/core/releaseDrafts';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { PushNotificationKind, type PushData } from '#/foundation/push';
import { DistributionInternalEvent, type UpdatedRelease } from '../events';
import type { MyReleasesListItemFragment as Release } from '../releaseList/releaseList.generated';
import { useReleaseListItemQuery } from '../releaseList/useReleaseListItemQuery';

const { ReleaseLinkReady, ReleaseRejected, ReleaseUpdatesAccepted } = PushNotificationKind;
const ReviewOutcomes: unknown[] = [ReleaseLinkReady, ReleaseRejected, ReleaseUpdatesAccepted];

/** The list must not say "in review" under a notification that says otherwise. */
function followReview({ kind }: PushData) {
  if (ReviewOutcomes.includes(kind)) refreshReleaseLists();
}

const isInReview = ({ releaseUIState, revision }: Release) =>
  releaseUIState === 'InProgress' || revision?.uiState === 'InReview';

/** Keeps the rows in step with what the wizard and the reviewers do to their releases. */
export function useFreshRows(rows: Release[]) {
  const { fetchReleaseListItem } = useReleaseListItemQuery();
  const refresh = (id: string) => void fetchReleaseListItem({ variables: { id } });

  const refreshRow = useEffectEvent(({ releaseId }: UpdatedRelease) => {
    if (releaseId) refresh(releaseId);
  });
  useEffect(
    () => appEvents.on(DistributionInternalEvent.HasUpdatedRelease, (release) => refreshRow(release)),
    [],
  );

  useEffect(() => appEvents.on(TavroInternalEvent.General.HasReceivedPush, followReview), []);

  // A push to an application in the background is only heard when it is tapped.
  // Row by row, because a reload that failed would put an error in the list's place.
  const catchUp = useEffectEvent(() => rows.filter(isInReview).forEach(({ id }) => refresh(id)));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && catchUp());
    return () => subscription.remove();
  }, []);
}
