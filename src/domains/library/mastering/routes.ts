import { lazyScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';

const options = { headerShown: false };

export const MasteringContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.MasterPreviewStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.MasterPreviewStack)),
    options,
  },
  {
    name: ScreenName.ReviseMasterStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.ReviseMasterStack)),
    options,
  },
  {
    name: ScreenName.LibraryStemsStack,
    component: lazyScreen(() => import('./stacks').then((module) => module.LibraryStemsStack)),
    options,
  },
];
