import { useTransition } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GenericStateView, Loading, SheetList, spacing } from '#/designsystem';
import { usePendingLibraryItemsStoreContext } from '../PendingLibraryItemsStoreContext';
import { PendingLibraryListItem } from './PendingLibraryListItem';

export function PendingLibraryList({ footerHeight = 0 }: { footerHeight?: number }) {
  const { state, actions } = usePendingLibraryItemsStoreContext();
  const { bottom } = useSafeAreaInsets();
  const [isRefreshing, startRefresh] = useTransition();

  if (state.isPendingItemsLoading) return <Loading />;
  return (
    <SheetList
      data={state.workInProgressItems}
      keyExtractor={(item) => item.id}
      renderItem={({ item }) => <PendingLibraryListItem item={item} />}
      ListEmptyComponent={<GenericStateView title="No pending items" />}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: (bottom || spacing.md) + footerHeight }}
      refreshing={isRefreshing}
      onRefresh={() => startRefresh(actions.refetch)}
    />
  );
}
