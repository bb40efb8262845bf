import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Config } from '#/core/config';
import { DevScreenName, ScreenName, renderScreens, type ScreenEntry } from '#/core/navigation';
import { UnavailableScreen, commonScreenOptions, lazyScreen } from '#/core/navigators';

const Stack = createNativeStackNavigator();

const developerScreens: ScreenEntry[] = [
  {
    name: DevScreenName.FeatureFlags,
    component: lazyScreen(() =>
      import('#/identity/featureFlags/screen/FeatureFlagsScreen').then((module) => module.FeatureFlagsScreen),
    ),
    options: { title: 'Feature flags' },
  },
];

const screens: ScreenEntry[] = [
  { name: ScreenName.Settings, component: UnavailableScreen, options: { title: 'Settings' } },
  ...(Config.isDevBuild ? developerScreens : []),
];

export const SettingsStack = () => (
  <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
);
