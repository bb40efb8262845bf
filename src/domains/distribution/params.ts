import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TimeFilters } from './figures/timeFilters';

/** All but the code is what the opener knows already, to be shown before the release has loaded. */
export type ReleaseInfoParams = {
  upc: string;
  name?: string;
  coverUrl?: string | null;
  promoLink?: string | null;
  numberOfTracks?: number | null;
  primaryArtistsLabel?: string | null;
  selectedTimeFilter?: TimeFilters;
  isInCatalogue?: boolean;
};

export type ReleaseWizardParams = { releaseId: string; revisionId?: string };

type TopTabsParamList = { MyReleases: undefined; ReleasesTrends: undefined; ReleasesEarnings: undefined };

export type ReleasesHomeTabsParamList = { Releases: NavigatorScreenParams<TopTabsParamList> | undefined };
export type ReleasesAppStackParamList = { ReleaseInfo: ReleaseInfoParams };
export type ReleasesAppStackCarouselParamList = { DistributionOnboarding: undefined };
export type ReleasesAppStackContainedModalParamList = { ReleaseWizard: ReleaseWizardParams };

declare global {
  namespace ReactNavigation {
    interface RootParamList
      extends
        ReleasesHomeTabsParamList,
        ReleasesAppStackParamList,
        ReleasesAppStackCarouselParamList,
        ReleasesAppStackContainedModalParamList {}
  }
}
