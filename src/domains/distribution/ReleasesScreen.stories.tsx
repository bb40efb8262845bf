/*
 * Shows the releases screen on mocked GraphQL answers. The args choose the session flags and the
 * figures; the story function turns them into mocks and hands these to a provider around the
 * screen. The named stories each switch off at most one flag.
 */
import {
  Always,
  controlsFor,
  MockedGraphQLProvider,
  NavigationDecorator,
  NotCenterViewDecorator,
  placeholderCover,
  Unlimited,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { timeFilterToTimePeriodMap } from './figures/timeFilters';
import { aMyReleasesMock, listing } from './releaseList/stories/mocks';
import { draftReleaseMock } from './releaseList/stories/releases';
import { ReleasesScreen } from './ReleasesScreen';
import { distributionSessionFlagsMock, topReleasesMock, trendsTopTrendsMock } from './trends/stories/mocks';

/**
 * The `Args` type and the controls are both derived from this object, so a new field appears in
 * each of them.
 */
const args = {
  hadLiveReleases: true,
  hasAllTimeTrends: true,
  downloadsPercentage: 0,
  streamsPercentage: 0,
  name: 'Super rockets',
  coverUrl: placeholderCover('super-rockets'),
  streams: 1478,
  downloads: 234_234,
};
type Args = typeof args;

/**
 * Whatever is not a session flag ends up in `release`, which feeds both the trends and the top
 * releases.
 */
function ReleasesScreenStory({ hadLiveReleases, hasAllTimeTrends, ...release }: Args) {
  // The figures are matched by their variables, so each time period needs a pair of answers of its
  // own: three periods would make 2 + 3 × 2 = 8 mocks. A period or a `count` that differs from
  // what the screen asks for finds no answer.
  const mocks = [
    distributionSessionFlagsMock(hadLiveReleases, hasAllTimeTrends)(Unlimited),
    aMyReleasesMock({ ...Always, result: listing([draftReleaseMock], 1) }),
    ...Object.values(timeFilterToTimePeriodMap).flatMap((timePeriod) => [
      trendsTopTrendsMock(release)({ ...Unlimited, variables: { input: { timePeriod } } }),
      topReleasesMock(release)({ ...Unlimited, variables: { input: { timePeriod, count: 10 } } }),
    ]),
  ];
  return (
    <MockedGraphQLProvider mocks={mocks}>
      <ReleasesScreen />
    </MockedGraphQLProvider>
  );
}

export default {
  title: 'Domains/Distribution/Screens/ReleasesScreen',
  component: ReleasesScreenStory,
  // In a container of their own the tabs leave the story's address alone.
  decorators: [NavigationDecorator, NotCenterViewDecorator],
  argTypes: controlsFor(args),
  args,
} satisfies Meta<Args>;

export const DefaultScreen: StoryObj<Args> = {};
export const NoLiveReleases: StoryObj<Args> = { args: { hadLiveReleases: false } };
export const NoAllTimeTrends: StoryObj<Args> = { args: { hasAllTimeTrends: false } };
