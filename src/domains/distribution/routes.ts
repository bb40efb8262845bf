/*
 * Registers the screens and sheets of the domain with the app's navigators, grouped by how they
 * are presented. Their components are loaded through import(), so listing them here doesn't load
 * their code.
 */
import { lazyScreen, lazySheets } from '#/core/navigators';
import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';

export const ReleasesHomeTabsScreen: TabEntry = {
  name: ScreenName.Releases,
  component: lazyScreen(() => import('./screens').then((module) => module.ReleasesScreen)),
  options: { title: 'Releases' },
};

export const ReleasesAppStackScreens: ScreenEntry[] = [
  {
    name: ScreenName.ReleaseInfo,
    component: lazyScreen(() => import('./screens').then((module) => module.ReleaseInfoScreen)),
    // Gives each upc a screen of its own; without it, opening another release could reuse the open
    // screen with new params.
    getId: ({ params }) => params.upc,
    options: { headerShown: false },
  },
];

export const ReleasesAppStackCardScreens: ScreenEntry[] = [
  {
    name: ScreenName.DistributionOnboarding,
    component: lazyScreen(() => import('./screens').then((module) => module.DistroShowcaseCarousel)),
    options: { headerShown: false },
  },
];

export const ReleasesAppStackContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.ReleaseWizard,
    component: lazyScreen(() => import('./screens').then((module) => module.ReleaseWizardScreen)),
    // Keeps the wizard of one release apart from that of another in the same way.
    getId: ({ params }) => params.releaseId,
    options: { headerShown: false, title: '' },
  },
];

export const ReleasesSheets = lazySheets(() => import('./sheets').then((module) => module.Sheets));
