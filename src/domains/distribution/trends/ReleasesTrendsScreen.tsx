/*
 * Shows how the user's releases perform: a period filter, cards for streams and downloads, and the
 * top releases below. useReleasesTrendsScreen supplies the whole state, and the template picks one
 * of five views from it: error, loading, no live releases, no figures yet, or the list. A change
 * of period keeps the list in place and shows progress inside it.
 */
import { StyleSheet } from 'react-native';
import {
  ColoredDisk,
  GenericErrorView,
  GenericStateView,
  List,
  Loading,
  spacing,
  Text,
} from '#/designsystem';
import { truncate } from '../figures/numbers';
import { StreamsAndDownloads } from '../figures/ReleaseTrendsHighlightCard';
import { getTimeFilterButtons, TimeFilter } from '../figures/TimeFilter';
import { changeShownFor } from '../figures/timeFilters';
import { ReleaseListItem } from './ReleaseListItem';
import { useReleasesTrendsScreen, type ReleasesTrendsScreenState } from './useReleasesTrendsScreen';

/**
 * Created once, so both empty views get the same object on each render.
 */
const Disk = { Component: ColoredDisk };

export function ReleasesTrendsScreen() {
  return <ReleasesTrendsScreenTemplate {...useReleasesTrendsScreen()} />;
}

function ListHeader({ selectedTimeFilter, setSelectedTimeFilter, summary }: ReleasesTrendsScreenState) {
  // Before the first answer releasesSummary is an empty object, so all four values can be
  // undefined.
  const { streams, streamsPercentage, downloads, downloadsPercentage } = summary.releasesSummary;
  // Covers both queries, so the cards count as loading until the top releases have arrived too.
  const isLoading = summary.isLoadingTopReleases || summary.isTopTrendsLoading;
  // input is the figure itself, change its percentage against the period; both cards share the
  // same loading state.
  const card = (subtitle: string, input?: number, change?: number | null) => ({
    title: truncate({ input }),
    subtitle,
    value: changeShownFor(selectedTimeFilter, change),
    isLoading,
  });
  return (
    <>
      <TimeFilter
        buttonProps={getTimeFilterButtons(
          selectedTimeFilter,
          setSelectedTimeFilter,
          isLoading || summary.isRefetching,
        )}
      />
      <StreamsAndDownloads
        streams={card('Streams', streams, streamsPercentage)}
        downloads={card('Downloads', downloads, downloadsPercentage)}
      />
      <Text role="heading" contrast="low" style={styles.caption}>
        TOP RELEASES
      </Text>
    </>
  );
}

function ReleasesTrendsScreenTemplate(state: ReleasesTrendsScreenState) {
  const { summary, flags, selectedTimeFilter } = state;
  // Must come before the checks of the flags: after a failed request they read false, and the user
  // would be told they have no live releases.
  if (summary.error || flags.error) return <GenericErrorView onPressRetry={state.retry} />;
  // Waits for the flags only. While they load they are false as well, so the empty views must come
  // later.
  if (flags.isLoading) return <Loading />;
  if (!flags.hadLiveReleases)
    return (
      <GenericStateView
        icon={Disk}
        title="You don't have any live releases"
        subtitle="Distribute tracks now and be heard worldwide."
      />
    );
  // Reached only with live releases, so what is missing here is the figures, not the releases.
  if (!flags.hasAllTimeTrends)
    return (
      <GenericStateView
        icon={Disk}
        title="We haven't received any stats yet."
        subtitle="Release trends will appear here shortly."
      />
    );
  // The header stays while the top releases load, so the user can see the chosen period; the
  // spinner takes the place of the rows.
  return (
    <List
      data={summary.topReleases}
      keyExtractor={({ upc }) => upc}
      renderItem={({ item }) => <ReleaseListItem item={item} selectedTimeFilter={selectedTimeFilter} />}
      ListHeaderComponent={<ListHeader {...state} />}
      ListEmptyComponent={summary.isLoadingTopReleases ? <Loading /> : null}
      // A new period ranks the releases anew, and the list must not follow a row to its new place.
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onRefresh={summary.refetch}
      refreshing={summary.isRefetching}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.md },
  caption: { marginTop: spacing.lg },
});
