import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import {
  aTrendsReleaseTopStatsOutput,
  aTrendsReleaseTracksStats,
  aTrendsReleaseTracksStatsOutput,
} from '#/devtools/schemaMocks.generated';
import {
  ApolloMockedProviderDecorator,
  controlsFor,
  MockedGraphQLProvider,
  NotCenterViewDecorator,
  placeholderCover,
  Unlimited,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { DevScreenName } from '#/foundation/navigation';
import { timeFilterToTimePeriodMap, TimeFilters } from '../figures/timeFilters';
import { aCoveredRelease, listing } from '../releaseList/stories/mocks';
import { ReleaseInfoScreen } from './ReleaseInfoScreen';
import {
  releasesMusicMock,
  trendsAdvancedHistoryQueryMock,
  trendsReleaseTopStatsQueryMock,
  trendsReleaseTracksStatsQueryMock,
} from './stories/mocks';

const args = {
  name: 'release-name',
  streams: 10_978,
  downloads: 1978,
  diffDownloadPercentage: 49.321,
  diffStreamsPercentage: -189.078,
  coverUrl: placeholderCover('release'),
  numberOfTracks: 514,
  primaryArtistsLabel: 'Elena Marlowe',
};
type Args = typeof args;

export default {
  title: 'Domains/Distribution/Screens/ReleaseInfo',
  decorators: [NotCenterViewDecorator, ApolloMockedProviderDecorator],
  argTypes: controlsFor(args),
  // With the member's own flags the screen would also ask for highlights, which nothing answers.
  args: { ...args, featureFlags: {} },
} satisfies Meta<Args>;

const upc = 'info-upc';

function mocksFor({ name, coverUrl, numberOfTracks, primaryArtistsLabel, ...figures }: Args) {
  const release = aCoveredRelease({ id: '1', numberOfTracks, primaryArtistsLabel }, coverUrl);
  const items = Array.from({ length: 20 }, () => aTrendsReleaseTracksStats({ ...figures, name }));
  const topStats = { trendsReleaseTopStats: aTrendsReleaseTopStatsOutput(figures) };
  const tracks = { trendsReleaseTracksStats: aTrendsReleaseTracksStatsOutput({ items }) };
  return [
    releasesMusicMock(upc)({ ...Unlimited, result: listing([release], 5) }),
    // Only the quarter has a history, so the other periods show the chart's failure.
    trendsAdvancedHistoryQueryMock('Downloads', 'Quarter', upc)(Unlimited),
    trendsAdvancedHistoryQueryMock('Streams', 'Quarter', upc)(Unlimited),
    ...Object.values(timeFilterToTimePeriodMap).flatMap((period) => [
      trendsReleaseTopStatsQueryMock(period, upc)({ ...Unlimited, result: topStats }),
      trendsReleaseTracksStatsQueryMock(period, upc)({ ...Unlimited, result: tracks }),
    ]),
  ];
}

/** The screen writes into the catalogue's header. */
function useHeaderPutBack() {
  const navigation = useNavigation();
  useLayoutEffect(
    () => () =>
      navigation.setOptions({
        title: DevScreenName.Catalogue,
        headerTitle: undefined,
        headerTitleAlign: undefined,
        headerRight: undefined,
      }),
    [navigation],
  );
}

function ReleaseInfoStory(release: Args) {
  useHeaderPutBack();
  const opened = {
    isInCatalogue: true,
    promoLink: 'example.com/promo',
    selectedTimeFilter: TimeFilters.ThreeMonth,
  };
  return (
    <MockedGraphQLProvider mocks={mocksFor(release)}>
      <ReleaseInfoScreen route={{ params: { ...release, ...opened, upc } }} />
    </MockedGraphQLProvider>
  );
}

export const DefaultScreen: StoryObj<Args> = { render: ReleaseInfoStory };
