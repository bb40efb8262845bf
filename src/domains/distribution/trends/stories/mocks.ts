/*
 * Supplies stories with answers to the three queries of the trends screen. The figures run from 0
 * to hundreds of billions, to try how numbers are shortened and how rows hold long values. The
 * variables match what the hooks send for the period 'Month'.
 */
import {
  aDistributionSessionFlags,
  aTrendsTopReleasesEnhancedOutput,
  aTrendsTopTrendsOutput,
} from '#/devtools/schemaMocks.generated';
import { placeholderCover } from '#/devtools/storyKit';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import type { TrendsTopTrendsOutput } from '#/identity/schema.generated';
import {
  DistributionSessionFlagsQuery,
  TopReleasesEnhancedQuery,
  TrendsTopTrendsQuery,
} from '../trends.generated';

/**
 * Missing or null figures get a default, while 0 is kept: { streams: 0 } shows 0 streams and
 * 10,000 downloads.
 */
export const trendsTopTrendsMock = (figures: Partial<TrendsTopTrendsOutput>) =>
  apolloMockBuilder({
    query: TrendsTopTrendsQuery,
    variables: { input: { timePeriod: 'Month' } },
    result: {
      trendsTopTrends: aTrendsTopTrendsOutput({
        downloads: figures.downloads ?? 10_000,
        downloadsPercentage: figures.downloadsPercentage ?? 100,
        streams: figures.streams ?? 44_234,
        streamsPercentage: figures.streamsPercentage ?? -45_345_987,
      }),
    },
  });

/**
 * Fields a story may set for a row; the upc and the promo link are passed separately.
 */
type TopRelease = { coverUrl?: string | null; name?: string; streams?: number; downloads?: number };

/**
 * A null coverUrl gets a placeholder like a missing one. A null promoLink stays null, since a
 * default parameter only replaces undefined; row 7 uses this to appear without a share button.
 */
const topRelease = (
  upc: string,
  { coverUrl, name, streams, downloads }: TopRelease,
  promoLink: string | null = 'example.com/promo',
) =>
  aTrendsTopReleasesEnhancedOutput({
    upc,
    coverUrl: coverUrl ?? placeholderCover(`top-${upc}`),
    name,
    streams,
    downloads,
    promoLink,
  });

/**
 * The caller shapes the first row, the other six are fixed. count must equal TopReleasesCount in
 * useReleasesTrendsScreen, or the variables no longer match the hook's request.
 */
export const topReleasesMock = (first: TopRelease) =>
  apolloMockBuilder({
    query: TopReleasesEnhancedQuery,
    variables: { input: { timePeriod: 'Month', count: 10 } },
    result: {
      trendsTopReleasesEnhanced: [
        topRelease('1', first),
        topRelease('2', { name: 'Stars, Spaceships and Asteroids', streams: 1478, downloads: 32 }),
        topRelease('3', { name: 'Aliens & Astronauts', streams: 1298, downloads: 0 }),
        topRelease('4', { name: 'Diamonds', streams: 2, downloads: 1 }),
        topRelease('5', {
          name: 'ERROR',
          streams: 2,
          downloads: 1,
          coverUrl: placeholderCover('no/such/cover'),
        }),
        topRelease('6', { name: 'The Paper Lanterns', streams: 33_456_345, downloads: 345_123_321 }),
        topRelease('7', { name: 'TAVRO', streams: 345_334_456_345, downloads: 987_345_123_321 }, null),
      ],
    },
  });

/**
 * The flags choose the view: false for hadLiveReleases gives the screen without live releases,
 * true and false the one without figures, true and true the list.
 */
export const distributionSessionFlagsMock = (hadLiveReleases: boolean, hasAllTimeTrends: boolean) =>
  apolloMockBuilder({
    query: DistributionSessionFlagsQuery,
    result: { distributionSessionFlags: aDistributionSessionFlags({ hadLiveReleases, hasAllTimeTrends }) },
  });
