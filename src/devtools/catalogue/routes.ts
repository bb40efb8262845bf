import { lazyScreen } from '#/core/navigators';
import { Config } from '#/foundation/config';
import { DevScreenName, type ScreenEntry } from '#/foundation/navigation';

// The bundler settles the outer condition, which keeps the catalogue and its stories out of a phone's release.
export const CatalogueContainedModalScreens: ScreenEntry[] =
  (process.env.EXPO_OS === 'web' || __DEV__) && Config.isDevBuild
    ? [
        {
          name: DevScreenName.CatalogueStack,
          component: lazyScreen(() => import('./CatalogueStack').then((module) => module.CatalogueStack)),
          options: { headerShown: false },
        },
      ]
    : [];
