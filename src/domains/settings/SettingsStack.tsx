import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ScreenName, renderScreens, type ScreenEntry } from '#/core/navigation';
import { UnavailableScreen, commonScreenOptions } from '#/core/navigators';

const Stack = createNativeStackNavigator();

const screens: ScreenEntry[] = [
  { name: ScreenName.Settings, component: UnavailableScreen, options: { title: 'Settings' } },
];

export const SettingsStack = () => (
  <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
);
