import { useEffect, useEffectEvent } from 'react';
import { appEvents } from '#/foundation/events';
import { useReleaseListItemActionMenu } from '../actions/menu/useReleaseListItemActionMenu';
import { DistributionInternalEvent, type UpdatedRelease } from '../events';
import { useMyReleasesQuery } from '../releaseList/useMyReleasesQuery';
import { useReleaseListItemQuery } from '../releaseList/useReleaseListItemQuery';
import { useAnimatedFloatingButtonHandler } from './useAnimatedFloatingButtonHandler';

export type MyReleasesScreenState = ReturnType<typeof useMyReleasesScreen>;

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

  return { ...query, actions: { ...query.actions, displayActionSheetForItem, onAddPress } };
}
