/*
 * Draws the channels as a list with a search bar, further pages and pull to refresh. The view
 * state arrives as props and is passed whole to the parts that stand in for the rows or follow
 * them. Undefined channels mean that none have been loaded, which gives a loading sign or an error
 * in place of the list. An empty array still draws the list, and InPlaceOfRows explains why it is
 * empty.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import {
  FlashListMaxHeightWrapper,
  GenericErrorView,
  List,
  Loading,
  NoResultsView,
  spacing,
  type ListRef,
} from '#/designsystem';
import type { Channel } from '../client/types';
import { NextPageNotice } from '../paging/NextPageNotice';
import { ChannelRecommendations } from '../recommendations/ChannelRecommendations';
import { ChannelRow } from './ChannelRow';
import { EmptyChannelsState } from './EmptyChannelsState';
import { MessageSearchInput, SearchBarHeight } from './MessageSearchInput';
import type { ChannelListViewState } from './useChannelList';

/**
 * Defined outside the component, so the list gets the same functions on each draw. The cid ties a
 * row to its channel when the order changes.
 */
const keyOf = ({ cid }: Channel) => cid;
const renderRow = ({ item }: { item: Channel }) => <ChannelRow channel={item} />;

/**
 * The empty part fills at least the height below the search bar. Math.max keeps that from going
 * negative when the height is smaller than the bar.
 */
export function AnimatedChannelsList({
  onScroll,
  ...state
}: ChannelListViewState & { onScroll?: ScrollHandlerProcessed }) {
  const { channels, search } = state;
  const list = useRef<ListRef<Channel>>(null);
  // Pressing the tab that is already active scrolls the list to the top. The hook stands above the
  // early return because hooks must run on every draw.
  useScrollToTop(list);

  if (!channels) return state.error ? <GenericErrorView onPressRetry={state.reloadList} /> : <Loading />;
  const hasChannels = channels.length > 0;
  // The bar stays when a search or filter finds nothing, so that the text can still be changed or
  // cleared.
  const hasSearchBar = hasChannels || !!search.searchValue || state.isFiltered;
  return (
    <FlashListMaxHeightWrapper
      render={({ height }) => (
        <List
          ref={list}
          data={channels}
          keyExtractor={keyOf}
          renderItem={renderRow}
          keyboardShouldPersistTaps="always"
          onScroll={onScroll}
          onEndReached={state.loadNextPage}
          refreshing={state.refreshing}
          onRefresh={state.onRefresh}
          ListHeaderComponent={
            hasSearchBar ? (
              <MessageSearchInput search={search} isSearching={state.isSearching} hasChannels={hasChannels} />
            ) : undefined
          }
          ListEmptyComponent={
            <View style={{ minHeight: Math.max(height - (hasSearchBar ? SearchBarHeight : 0), 0) }}>
              <InPlaceOfRows {...state} />
            </View>
          }
          ListFooterComponent={hasChannels ? <AfterRows {...state} /> : undefined}
        />
      )}
    />
  );
}

/**
 * The order matters: a running search hides an earlier error or result, and an error goes before
 * the empty states, since a failed load doesn't tell whether there are channels.
 */
function InPlaceOfRows({ isSearching, isFiltered, error, reloadList, show }: ChannelListViewState) {
  if (isSearching) return null;
  if (error) return <GenericErrorView onPressRetry={reloadList} />;
  return isFiltered ? <NoResultsView /> : <EmptyChannelsState show={show} />;
}

/**
 * Recommendations wait until there is no next page, so they don't stand between the rows and those
 * still to be loaded.
 */
function AfterRows({
  loadingNextPage,
  hasNextPageFailed,
  loadNextPage,
  hasNextPage,
  show,
}: ChannelListViewState) {
  return (
    <View style={styles.footer}>
      {(loadingNextPage || hasNextPageFailed) && (
        <NextPageNotice
          failureText="Couldn’t load more conversations. Try again"
          hasFailed={hasNextPageFailed}
          onRetry={loadNextPage}
        />
      )}
      {show === 'channels' && !hasNextPage && <ChannelRecommendations />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A list that is too short to send the floating button away can still be scrolled clear of it.
  footer: { paddingBottom: spacing.mg },
});
