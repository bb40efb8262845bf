import { lazyScreen, lazySheets } from '#/core/navigators';
import { Config } from '#/foundation/config';
import type { ScreenEntry } from '#/foundation/navigation';

// The bundler settles the first condition, which keeps the developer screens out of a phone's release.
const load =
  (process.env.EXPO_OS === 'web' || __DEV__) && Config.isDevBuild ? () => import('./devScreens') : undefined;

const Titles = [
  ['FeatureFlags', 'Feature flags'],
  ['ChangeEnv', 'Change environment'],
  ['LocalStorage', 'Local storage'],
  ['WhoAmI', 'Who am I?'],
  ['Bugsnag', 'Bugsnag'],
  ['AssetManager', 'Asset Manager'],
] as const;

/** For the settings stack. */
export const DeveloperScreens: ScreenEntry[] = load
  ? Titles.map(([name, title]) => ({
      name,
      component: lazyScreen<object>(() => load().then((screens) => screens[`${name}Screen`])),
      options: { title },
    }))
  : [];

export const DEV_SwitchEnvFloatingButton = load
  ? lazySheets(() => load().then((screens) => screens.EnvironmentSwitch))
  : () => null;
