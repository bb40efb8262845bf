import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Config } from '#/core/config';
import { ScreenName, renderScreens, type ScreenEntry } from '#/core/navigation';
import { commonScreenOptions } from '#/core/navigators';
import { GalleryScreenEntry } from '#/devtools/gallery';
import { ReleasesAppStackContainedModalScreens, ReleasesAppStackScreens } from '#/domains/distribution';
import { LibraryAppStackContainedModalScreens } from '#/domains/library';
import { MessagesAppStackScreens } from '#/domains/messages';
import { SettingsAppStackContainedModalScreens } from '#/domains/settings';
import { StudioAppStackContainedModalScreens } from '#/domains/studio';
import { HomeTabs } from '../homeTabs/HomeTabs';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

const Stack = createNativeStackNavigator();

const pushedScreens: ScreenEntry[] = [
  { name: ScreenName.Home, component: HomeTabs, options: { headerShown: false } },
  ...MessagesAppStackScreens,
  ...ReleasesAppStackScreens,
  ...(Config.isDevBuild ? [GalleryScreenEntry] : []),
];

const containedModalScreens: ScreenEntry[] = [
  ...LibraryAppStackContainedModalScreens,
  ...SettingsAppStackContainedModalScreens,
  ...StudioAppStackContainedModalScreens,
  ...ReleasesAppStackContainedModalScreens,
];

export function AppStackContent() {
  useVerifyAppOutdated();
  return (
    <Stack.Navigator screenOptions={commonScreenOptions}>
      <Stack.Group>{renderScreens(Stack, pushedScreens)}</Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'containedModal', animation: 'slide_from_bottom' }}>
        {renderScreens(Stack, containedModalScreens)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
