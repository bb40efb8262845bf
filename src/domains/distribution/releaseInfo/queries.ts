import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { FeatureFlagNames, useFF } from '#/identity';
import {
  GlobalReleaseState,
  TrendsGroup,
  TrendsView,
  type TrendsTimePeriod,
} from '#/identity/schema.generated';
import { getEmptyHistoryData } from '../figures/history';
import { FigureQueryOptions } from '../figures/useRefreshAll';
import { DefaultQueryInput } from '../releaseList/queryInput';
import {
  ReleasesMusicQuery,
  TrendsAdvancedHistoryQuery as TrendsAdvancedHistory,
  TrendsReleaseTopStatsQuery,
  TrendsReleaseTracksStatsQuery,
  TrendsTikTokHighlightsQuery as TrendsTikTokHighlightsQueryDefinition,
} from './releaseInfo.generated';

type Subject = { upc: string; timePeriod: TrendsTimePeriod };

export const DefaultReleasesQueryInput = { ...DefaultQueryInput, globalState: GlobalReleaseState.Released };

/** A failure only counts while there is nothing to show: a refresh that fails keeps the figures. */
function useFigures<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  skip = false,
) {
  const { data, loading, error, refetch } = useQuery(query as DocumentNode, {
    ...FigureQueryOptions,
    variables,
    skip,
  });
  return {
    data: data as Data | undefined,
    loading,
    error: data ? undefined : error,
    refetch: async () => skip || (await refetch()),
  };
}

export function useReleaseInfoQuery({ upc }: { upc: string }) {
  const query = useFigures(ReleasesMusicQuery, { input: { ...DefaultReleasesQueryInput, upcs: [upc] } });
  return { ...query, data: query.data?.releaseList.items[0] };
}

function useSeries({ upc, timePeriod }: Subject, view: TrendsView) {
  const input = { view, timePeriod, upcs: [upc], countries: [], groupBy: TrendsGroup.Release };
  const query = useFigures(TrendsAdvancedHistory, { input });
  return {
    ...query,
    data: query.data?.trendsAdvancedHistory?.items[0]?.trends ?? getEmptyHistoryData(timePeriod),
  };
}

export function useTrendsAdvancedHistoryQuery(subject: Subject) {
  const downloads = useSeries(subject, TrendsView.Downloads);
  const streams = useSeries(subject, TrendsView.Streams);
  return {
    data: { downloads: downloads.data, streams: streams.data },
    loading: downloads.loading || streams.loading,
    error: downloads.error ?? streams.error,
    refetch: { downloads: downloads.refetch, streams: streams.refetch },
  };
}

export function useTrendsReleaseTopStatsQuery(input: Subject) {
  const query = useFigures(TrendsReleaseTopStatsQuery, { input });
  return { ...query, data: query.data?.trendsReleaseTopStats };
}

export function useTrendsReleaseTracksStatsQuery(input: Subject) {
  const query = useFigures(TrendsReleaseTracksStatsQuery, { input });
  return { ...query, data: query.data?.trendsReleaseTracksStats?.items ?? [] };
}

export function useTrendsReleaseTikTokHighlights({ upc, timePeriod }: Subject) {
  const isEnabled = useFF(FeatureFlagNames.DistributionTrendsTikTokHighlights);
  const query = useFigures(
    TrendsTikTokHighlightsQueryDefinition,
    { input: { timePeriod, upcs: [upc] } },
    !isEnabled,
  );
  return { ...query, isEnabled, data: query.data?.trendsTikTokHighlights };
}
