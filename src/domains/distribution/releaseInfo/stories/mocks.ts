import {
  aTrendsAdvancedHistoryOutput,
  aTrendsReleaseTopStatsOutput,
  aTrendsReleaseTracksStatsOutput,
} from '#/devtools/schemaMocks.generated';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import type { TrendsTimePeriod, TrendsView } from '#/identity/schema.generated';
import { aCoveredRelease, listing, LongArtistName } from '../../releaseList/stories/mocks';
import { DefaultReleasesQueryInput } from '../queries';
import {
  ReleasesMusicQuery,
  TrendsAdvancedHistoryQuery,
  TrendsReleaseTopStatsQuery,
  TrendsReleaseTracksStatsQuery,
} from '../releaseInfo.generated';

export const releasesMusicMock = (upc: string) =>
  apolloMockBuilder({
    query: ReleasesMusicQuery,
    variables: { input: { ...DefaultReleasesQueryInput, upcs: [upc] } },
    result: listing(
      [aCoveredRelease({ id: '1', numberOfTracks: 0, primaryArtistsLabel: LongArtistName })],
      5,
    ),
    delay: 1000,
  });

export const trendsAdvancedHistoryQueryMock = (view: TrendsView, timePeriod: TrendsTimePeriod, upc: string) =>
  apolloMockBuilder({
    query: TrendsAdvancedHistoryQuery,
    variables: { input: { view, timePeriod, upcs: [upc], countries: [], groupBy: 'Release' } },
    result: { trendsAdvancedHistory: aTrendsAdvancedHistoryOutput({ items: [] }) },
  });

export const trendsReleaseTopStatsQueryMock = (timePeriod: TrendsTimePeriod, upc: string) =>
  apolloMockBuilder({
    query: TrendsReleaseTopStatsQuery,
    variables: { input: { timePeriod, upc } },
    result: {
      trendsReleaseTopStats: aTrendsReleaseTopStatsOutput({
        downloads: 100,
        diffDownloadPercentage: 54.23,
        streams: 200,
        diffStreamsPercentage: -40.33,
      }),
    },
  });

export const trendsReleaseTracksStatsQueryMock = (timePeriod: TrendsTimePeriod, upc: string) =>
  apolloMockBuilder({
    query: TrendsReleaseTracksStatsQuery,
    variables: { input: { timePeriod, upc } },
    result: { trendsReleaseTracksStats: aTrendsReleaseTracksStatsOutput({ items: [] }) },
  });
