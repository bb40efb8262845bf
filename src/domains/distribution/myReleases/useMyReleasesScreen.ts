import { useEffect, useEffectEvent } from 'react';
import { refreshReleaseLists } from '#/core/releaseDrafts';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { PushNotificationKind, type PushData } from '#/foundation/push';
import { useReleaseListItemActionMenu } from '../actions/menu/useReleaseListItemActionMenu';
import { DistributionInternalEvent, type UpdatedRelease } from '../events';
import { useMyReleasesQuery } from '../releaseList/useMyReleasesQuery';
import { useReleaseListItemQuery } from '../releaseList/useReleaseListItemQuery';
import { useAnimatedFloatingButtonHandler } from './useAnimatedFloatingButtonHandler';

export type MyReleasesScreenState = ReturnType<typeof useMyReleasesScreen>;

const { ReleaseLinkReady, ReleaseRejected, ReleaseUpdatesAccepted } = PushNotificationKind;
const ReviewOutcomes: unknown[] = [ReleaseLinkReady, ReleaseRejected, ReleaseUpdatesAccepted];

/** The list must not say "in review" under a notification that says otherwise. */
function followReview({ kind }: PushData) {
  if (ReviewOutcomes.includes(kind)) refreshReleaseLists();
}

export function useMyReleasesScreen() {
  const query = useMyReleasesQuery();
  const { displayActionSheetForItem } = useReleaseListItemActionMenu();
  const { onPress: onAddPress } = useAnimatedFloatingButtonHandler({
    onSuccess: query.searchState.clearSearchValue,
  });
  const { fetchReleaseListItem } = useReleaseListItemQuery();

  const refreshRow = useEffectEvent(({ releaseId }: UpdatedRelease = {}) => {
    if (releaseId) void fetchReleaseListItem({ variables: { id: releaseId } });
  });
  useEffect(
    () =>
      appEvents.on(DistributionInternalEvent.HasUpdatedRelease, (release: UpdatedRelease) =>
        refreshRow(release),
      ),
    [],
  );
  useEffect(() => appEvents.on(TavroInternalEvent.General.HasReceivedPush, followReview), []);

  return { ...query, actions: { ...query.actions, displayActionSheetForItem, onAddPress } };
}
