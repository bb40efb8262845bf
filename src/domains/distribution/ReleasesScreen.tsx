/*
 * Shows the releases area as tabs, one of them behind a feature flag, and mounts the onboarding
 * trigger beside them.
 */
import { ScreenWithTabs, type TopTab } from '#/core/navigators/ScreenWithTabs';
import { ScreenName } from '#/foundation/navigation';
import { FeatureFlagNames, useFF } from '#/identity';
import { ReleasesEarningsScreen } from './earnings/ReleasesEarningsScreen';
import { MyReleasesScreen } from './myReleases/MyReleasesScreen';
import { OnboardingTrigger } from './onboarding/OnboardingTrigger';
import { ReleasesTrendsScreen } from './trends/ReleasesTrendsScreen';

/**
 * Both lists are built once, outside the component, so a render passes the same array again and
 * only the flag changes it.
 */
const Tabs: TopTab[] = [
  { name: ScreenName.MyReleases, title: 'My releases', Component: MyReleasesScreen },
  { name: ScreenName.ReleasesTrends, title: 'Trends', Component: ReleasesTrendsScreen },
];

/**
 * Extends `Tabs`, so earnings come last and the others keep their places.
 */
const TabsWithEarnings: TopTab[] = [
  ...Tabs,
  { name: ScreenName.ReleasesEarnings, title: 'Earnings', Component: ReleasesEarningsScreen },
];

export function ReleasesScreen() {
  const hasEarnings = useFF(FeatureFlagNames.DistributionEarnings);
  return (
    <>
      <OnboardingTrigger />
      <ScreenWithTabs tabs={hasEarnings ? TabsWithEarnings : Tabs} />
    </>
  );
}
