import { StyleSheet, View } from 'react-native';
import { AnimatedFloatingButton, useScrollHandlerFloatingButton } from '#/core/floatingButton';
import {
  ColoredDisk,
  FlashListMaxHeightWrapper,
  GenericErrorView,
  GenericStateView,
  List,
  Loading,
  LoadingIndicator,
  NoResultsView,
  SearchInputContainer,
  spacing,
} from '#/designsystem';
import { MyReleasesListItem } from './MyReleasesListItem';
import { useMyReleasesScreen, type MyReleasesScreenState } from './useMyReleasesScreen';

const SearchFieldHeight = 64;

export function MyReleasesScreen() {
  return <MyReleasesScreenTemplate {...useMyReleasesScreen()} />;
}

function EmptyList({ hasNoReleases, height }: { hasNoReleases: boolean; height: number }) {
  if (!hasNoReleases) return <NoResultsView height={Math.max(height - SearchFieldHeight, 0)} />;
  return (
    <GenericStateView
      icon={{ Component: ColoredDisk }}
      title="Release your music to 150+ stores now!"
      subtitle="You keep 100% of your streaming royalties, it will stay live forever."
      containerStyles={{ minHeight: height }}
    />
  );
}

function MyReleasesScreenTemplate({ state, searchState, computed, actions }: MyReleasesScreenState) {
  const { scrollHandler, animatedFloatingButtonStyle } = useScrollHandlerFloatingButton();
  const { hasNoReleases } = computed;
  const { isSearchInProgress, debouncedSearchValue } = searchState;
  const isEmpty = state.data.length === 0;
  const hasFoundNothing = !!debouncedSearchValue && !isSearchInProgress;

  if (state.isLoading) return <Loading />;
  if (state.error) return <GenericErrorView onPressRetry={actions.refetch} />;
  return (
    <View style={styles.screen}>
      <FlashListMaxHeightWrapper
        render={({ height }) => (
          <List
            testID="releases-list"
            data={state.data}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <MyReleasesListItem data={item} onRowPress={actions.displayActionSheetForItem} />
            )}
            ListHeaderComponent={hasNoReleases ? null : <SearchInputContainer {...searchState} hasItems />}
            ListEmptyComponent={
              hasNoReleases || hasFoundNothing ? (
                <EmptyList hasNoReleases={hasNoReleases} height={height} />
              ) : null
            }
            ListFooterComponent={state.isLoadingMore ? <LoadingIndicator style={styles.footer} /> : null}
            contentContainerStyle={!isEmpty && styles.aboveFloatingButton}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            onEndReached={actions.loadNextPage}
            onRefresh={actions.refetch}
            refreshing={state.isRefetching && !isSearchInProgress}
            onScroll={scrollHandler}
          />
        )}
      />
      <AnimatedFloatingButton animatedStyle={animatedFloatingButtonStyle} onPress={actions.onAddPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  footer: { alignSelf: 'center', margin: 10 },
  aboveFloatingButton: { paddingBottom: spacing.mg },
});
