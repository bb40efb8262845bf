/*
 * Registers the studio stack as a screen without a header, its module imported lazily through
 * `lazyScreen`.
 */
import { lazyScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';

export const StudioAppStackContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.StudioStack,
    component: lazyScreen(() => import('./StudioStack').then((module) => module.StudioStack)),
    options: { headerShown: false, title: '' },
  },
];
