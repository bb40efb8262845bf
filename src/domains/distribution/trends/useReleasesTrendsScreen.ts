/*
 * Collects what the trends screen needs: the figures and top releases of the chosen period, and
 * two flags that tell whether there is anything to show. The period lives in state here; changing
 * it changes the variables of both figure queries, while the flags don't depend on it. As long as
 * there are no figures, each visit to the tab asks again.
 */
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DefaultTimeFilter, timeFilterToTimePeriodMap, type TimeFilters } from '../figures/timeFilters';
import { FigureQueryOptions, useRefreshAll } from '../figures/useRefreshAll';
import {
  DistributionSessionFlagsQuery,
  TopReleasesEnhancedQuery,
  TrendsTopTrendsQuery,
} from './trends.generated';

/**
 * The same number must stand in topReleasesMock.
 */
const TopReleasesCount = 10;

export type TopRelease = TopReleasesEnhancedQuery['trendsTopReleasesEnhanced'][number];
export type ReleasesTrendsScreenState = ReturnType<typeof useReleasesTrendsScreen>;

export function useFetchReleasesSummaryData(timeFilter: TimeFilters) {
  const timePeriod = timeFilterToTimePeriodMap[timeFilter];
  const summary = useQuery(TrendsTopTrendsQuery, {
    ...FigureQueryOptions,
    variables: { input: { timePeriod } },
  });
  const top = useQuery(TopReleasesEnhancedQuery, {
    ...FigureQueryOptions,
    variables: { input: { timePeriod, count: TopReleasesCount } },
  });
  // One pull refreshes both queries, so the cards and the rows are renewed together.
  const { refreshing, onRefresh } = useRefreshAll([top.refetch, summary.refetch]);
  // Missing data becomes an empty list and an empty object, so the screen can read both without
  // checks. If both queries fail, the error of the summary is the one reported.
  return {
    topReleases: top.data?.trendsTopReleasesEnhanced ?? [],
    releasesSummary: { ...summary.data?.trendsTopTrends },
    isTopTrendsLoading: summary.loading,
    isLoadingTopReleases: top.loading,
    error: summary.error ?? top.error,
    refetch: onRefresh,
    isRefetching: refreshing,
  };
}

export function useDistributionSessionFlagsQuery() {
  const { data, loading, error, refetch } = useQuery(DistributionSessionFlagsQuery, FigureQueryOptions);
  // Both flags are false while loading and after a first request that failed, so isLoading and
  // error must be looked at before them.
  const { hadLiveReleases = false, hasAllTimeTrends = false } = data?.distributionSessionFlags ?? {};
  return { hadLiveReleases, hasAllTimeTrends, isLoading: loading, error, refetch };
}

/** An empty tab has nothing to pull, and a first release may have gone live since the last visit. */
function useAskAgainWhileEmpty(isEmpty: boolean) {
  const client = useApolloClient();
  const navigation = useNavigation();
  useEffect(() => {
    // Once there are figures no listener is added, and the one added before is removed by the
    // function addListener returned.
    if (!isEmpty) return;
    // The flags are asked for along with the figures, so the screen doesn't switch to the list
    // with old, empty answers.
    const include = [DistributionSessionFlagsQuery, TrendsTopTrendsQuery, TopReleasesEnhancedQuery];
    // A failure shows as the error of its query.
    return navigation.addListener(
      'focus',
      () => void Promise.allSettled([client.refetchQueries({ include })]),
    );
  }, [client, isEmpty, navigation]);
}

export function useReleasesTrendsScreen() {
  const [selectedTimeFilter, setSelectedTimeFilter] = useState(DefaultTimeFilter);
  const summary = useFetchReleasesSummaryData(selectedTimeFilter);
  const flags = useDistributionSessionFlagsQuery();
  // Waiting for the flags avoids a listener during the first load. A first request that failed
  // counts as empty too, so coming back to the tab also tries again.
  useAskAgainWhileEmpty(!flags.isLoading && !flags.hasAllTimeTrends);
  // If the flags fail again, the error view just stays.
  const retry = () => Promise.allSettled([summary.refetch(), flags.error && flags.refetch()]);
  return { selectedTimeFilter, setSelectedTimeFilter, summary, flags, retry };
}
