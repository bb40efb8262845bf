import { UnavailableScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';

export const ReleasesHomeTabsScreen: TabEntry = {
  name: ScreenName.Releases,
  component: UnavailableScreen,
  options: { title: 'Releases' },
};

export const ReleasesAppStackScreens: ScreenEntry[] = [
  { name: ScreenName.ReleaseInfo, component: UnavailableScreen, options: { title: 'Release' } },
];

export const ReleasesAppStackContainedModalScreens: ScreenEntry[] = [
  { name: ScreenName.ReleaseWizard, component: UnavailableScreen, options: { title: 'New release' } },
];
