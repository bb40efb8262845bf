import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeModalOptions, commonScreenOptions, lazyScreen } from '#/core/navigators';
import { Config } from '#/foundation/config';
import { DevScreenName, ScreenName, renderScreens, type ScreenEntry } from '#/foundation/navigation';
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
