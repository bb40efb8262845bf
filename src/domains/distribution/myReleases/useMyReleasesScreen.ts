import { useReleaseListItemActionMenu } from '../actions/menu/useReleaseListItemActionMenu';
import { useMyReleasesQuery } from '../releaseList/useMyReleasesQuery';
import { useAnimatedFloatingButtonHandler } from './useAnimatedFloatingButtonHandler';
import { useFreshRows } from './useFreshRows';

export type MyReleasesScreenState = ReturnType<typeof useMyReleasesScreen>;

export function useMyReleasesScreen() {
  const query = useMyReleasesQuery();
  const { displayActionSheetForItem } = useReleaseListItemActionMenu();
  const { onPress: onAddPress } = useAnimatedFloatingButtonHandler({
    onSuccess: query.searchState.clearSearchValue,
  });
  useFreshRows(query.state.data);

  return { ...query, actions: { ...query.actions, displayActionSheetForItem, onAddPress } };
}
