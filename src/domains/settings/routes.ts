/*
 * Registers the settings stack as one modal screen, imported lazily and shown without a header of
 * its own.
 */
import { lazyScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';

export const SettingsAppStackContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.SettingsStack,
    component: lazyScreen(() => import('./SettingsStack').then((module) => module.SettingsStack)),
    options: { headerShown: false, title: '' },
  },
];
