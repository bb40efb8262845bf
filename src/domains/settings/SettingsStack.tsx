import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Config } from '#/foundation/config';
import { DevScreenName, ScreenName, renderScreens, type ScreenEntry } from '#/foundation/navigation';
import { closeModalOptions, commonScreenOptions, lazyScreen } from '#/core/navigators';
import { SettingsScreen } from './screens/SettingsScreen';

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
  {
    name: ScreenName.Settings,
    component: SettingsScreen,
    options: { ...closeModalOptions, title: 'Settings' },
  },
  ...(Config.isDevBuild ? developerScreens : []),
];

export const SettingsStack = () => (
  <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
);
