import { useEffect, useState } from 'react';
import { appEvents } from '#/foundation/events';
import { capitalize } from '#/foundation/text';
import { DistributionInternalEvent } from '../events';
import { truncate } from '../figures/numbers';
import type { HighlightCardData } from '../figures/ReleaseTrendsHighlightCard';
import { changeShownFor, DefaultTimeFilter, timeFilterToTimePeriodMap } from '../figures/timeFilters';
import { useRefreshAll } from '../figures/useRefreshAll';
import type { ReleaseInfoParams } from '../params';
import {
  useReleaseInfoQuery,
  useTrendsAdvancedHistoryQuery,
  useTrendsReleaseTikTokHighlights,
  useTrendsReleaseTopStatsQuery,
  useTrendsReleaseTracksStatsQuery,
} from './queries';

export type ReleaseInfoRoute = { params: ReleaseInfoParams };
export type ReleaseInfoScreenData = ReturnType<typeof useCombinedQueryLogic>;

function toTikTokCards({ data, loading }: ReturnType<typeof useTrendsReleaseTikTokHighlights>) {
  const card = (key: 'views' | 'creations' | 'likes' | 'shares' | 'favorites'): HighlightCardData => ({
    title: truncate({ input: data?.[key].count }),
    subtitle: capitalize(key),
    value: data?.[key].diffSharePercentage,
    isLoading: loading,
  });
  return {
    viewsTrends: card('views'),
    creationsTrends: card('creations'),
    likesTrends: card('likes'),
    sharesTrends: card('shares'),
    favoritesTrends: card('favorites'),
  };
}

export function useCombinedQueryLogic({ route: { params } }: { route: ReleaseInfoRoute }) {
  const [selectedTimeFilter, setSelectedTimeFilter] = useState(
    params.selectedTimeFilter ?? DefaultTimeFilter,
  );
  const subject = { upc: params.upc, timePeriod: timeFilterToTimePeriodMap[selectedTimeFilter] };
  const release = useReleaseInfoQuery(subject);
  const history = useTrendsAdvancedHistoryQuery(subject);
  const topStats = useTrendsReleaseTopStatsQuery(subject);
  const tracks = useTrendsReleaseTracksStatsQuery(subject);
  const tikTok = useTrendsReleaseTikTokHighlights(subject);
  const refreshControl = useRefreshAll([
    release.refetch,
    topStats.refetch,
    tracks.refetch,
    history.refetch.downloads,
    history.refetch.streams,
    tikTok.refetch,
  ]);

  // This screen's answer renews the row's state but not its permissions, as when a push tells that it went live.
  const { id: releaseId, releaseUIState } = release.data ?? {};
  useEffect(
    () => appEvents.emit(DistributionInternalEvent.HasUpdatedRelease, { releaseId }),
    [releaseId, releaseUIState],
  );

  const card = (subtitle: string, count?: number, change?: number | null): HighlightCardData => ({
    title: truncate({ input: count }),
    subtitle,
    value: changeShownFor(selectedTimeFilter, change),
    isLoading: topStats.loading,
  });
  return {
    releaseInfoData: release.data,
    imageUrl: params.coverUrl || release.data?.coverUrls?.small,
    selectedTimeFilter,
    setSelectedTimeFilter,
    trendsReleaseTopStatsLoading: topStats.loading,
    isError: [release, topStats, tracks, tikTok].some(({ error }) => error),
    refreshControl,
    streamsTrends: card('Streams', topStats.data?.streams, topStats.data?.diffStreamsPercentage),
    downloadTrends: card('Downloads', topStats.data?.downloads, topStats.data?.diffDownloadPercentage),
    releaseChartData: { data: history.data, loading: history.loading, error: history.error },
    releaseInfoTable: { data: tracks.data, isLoading: tracks.loading },
    releaseTikTokHighlights: tikTok.isEnabled ? toTikTokCards(tikTok) : undefined,
  };
}
