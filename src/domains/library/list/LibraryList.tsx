import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashListMaxHeightWrapper, GenericErrorView, List, Loading, spacing } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { MoveHereCTA } from '../actions';
import { useLibraryList, type LibraryListProps } from './useLibraryList';
import { LibraryListEmpty } from './views/LibraryListEmpty';
import { LibraryListHeader } from './views/LibraryListHeader';
import { useRenderRow } from './views/useRenderRow';

const idOf = ({ id }: LibraryItemFragment) => id;

function useRoomAtEnd(hasFloatingButton: boolean) {
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  const { bottom } = useSafeAreaInsets();
  // A list that just fills the screen can't be dragged far enough to send the button away from its last row.
  return (isAboveTabs ? 0 : bottom) + (hasFloatingButton ? spacing.mg : 0);
}

/** The one list of the library: its top, a folder or an album, in the tab and in the pickers. */
export function LibraryList(props: LibraryListProps) {
  const { data, onScroll, isMiniLibrary = false } = props;
  const { listRef, items, isSearchActive, ...list } = useLibraryList(props);
  const renderRow = useRenderRow(isMiniLibrary);
  const isEmpty = items.length === 0;
  const paddingBottom = useRoomAtEnd(!!onScroll);

  if (list.isPageLoading) return <Loading />;
  if (data.error) return <GenericErrorView onPressRetry={list.refresh} />;
  return (
    <View style={styles.column}>
      <FlashListMaxHeightWrapper
        render={({ height }) => (
          <List
            ref={listRef}
            testID="library-list"
            data={items}
            keyExtractor={idOf}
            renderItem={renderRow}
            ListHeaderComponent={<LibraryListHeader {...props} {...{ height, isEmpty, isSearchActive }} />}
            ListFooterComponent={data.isLoadingMore ? <Loading style={styles.footer} /> : null}
            ListEmptyComponent={
              isSearchActive ? null : (
                <LibraryListEmpty
                  contentType={props.contentType}
                  hasFiltersActivated={data.hasFiltersActivated}
                  height={height}
                  onDemoPlayingChange={list.setIsDemoPlaying}
                />
              )
            }
            contentContainerStyle={!isEmpty && { paddingBottom }}
            onEndReached={list.loadMore}
            onRefresh={list.refresh}
            refreshing={list.isRefreshing}
            bounces={list.bounces}
            onScroll={isEmpty ? undefined : onScroll}
          />
        )}
      />
      <MoveHereCTA data={data} searchData={props.searchData} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  footer: { paddingVertical: spacing.md },
});
