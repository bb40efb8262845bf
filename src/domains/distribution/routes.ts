import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';
import { UnavailableScreen } from '#/core/navigators';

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
