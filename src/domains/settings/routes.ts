import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { lazyScreen } from '#/core/navigators';

export const SettingsAppStackContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.SettingsStack,
    component: lazyScreen(() => import('./SettingsStack').then((module) => module.SettingsStack)),
    options: { headerShown: false, title: '' },
  },
];
