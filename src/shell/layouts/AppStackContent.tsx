/*
 * Declares the native stack of a signed-in user, with the home tabs at its root and the screens of
 * the domains in groups above them. A group sets the presentation and layout that its screens
 * share, over the common options of the navigator. Mounting this component also follows a link
 * that was held while nobody was signed in.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { clearOfSides, commonScreenOptions } from '#/core/navigators';
import { CatalogueContainedModalScreens } from '#/devtools/catalogue/routes';
import {
  ReleasesAppStackCardScreens,
  ReleasesAppStackContainedModalScreens,
  ReleasesAppStackScreens,
} from '#/domains/distribution';
import { getLibraryAppStackScreens, LibraryAppStackContainedModalScreens } from '#/domains/library';
import { MessagesAppStackScreens, MessagesAppStackSlideFromBottomModalScreens } from '#/domains/messages';
import { SettingsAppStackContainedModalScreens } from '#/domains/settings';
import { StudioAppStackContainedModalScreens } from '#/domains/studio';
import { ScreenName, renderScreens, type ScreenEntry } from '#/foundation/navigation';
import { HomeTabs } from '../homeTabs/HomeTabs';
import { useFollowHeldLink } from '../links/heldLink';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

/**
 * Made once, outside the component: a new navigator on each render would remount its screens and
 * lose their state.
 */
const Stack = createNativeStackNavigator();

/**
 * The library's list depends on the Apollo client of the current user, so this one is built while
 * rendering and not as a constant.
 */
const pushedScreens = (client: ApolloClient): ScreenEntry[] => [
  ...getLibraryAppStackScreens(client),
  ...MessagesAppStackScreens,
  ...ReleasesAppStackScreens,
];

const containedModalScreens: ScreenEntry[] = [
  ...LibraryAppStackContainedModalScreens,
  ...SettingsAppStackContainedModalScreens,
  ...CatalogueContainedModalScreens,
  ...StudioAppStackContainedModalScreens,
  ...ReleasesAppStackContainedModalScreens,
];

export function AppStackContent() {
  const client = useApolloClient();
  useVerifyAppOutdated();
  // Belongs beside the navigator, since the held link is followed shortly after mounting and needs
  // these screens to exist by then.
  useFollowHeldLink();
  // Home is declared first and no initialRouteName is given, so the stack starts there. A group
  // moved above it would change the starting screen.
  return (
    <Stack.Navigator screenOptions={commonScreenOptions}>
      <Stack.Screen name={ScreenName.Home} component={HomeTabs} options={{ headerShown: false }} />
      <Stack.Group screenLayout={clearOfSides}>{renderScreens(Stack, pushedScreens(client))}</Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'modal', animation: 'slide_from_bottom' }}>
        {renderScreens(Stack, MessagesAppStackSlideFromBottomModalScreens)}
      </Stack.Group>
      <Stack.Group screenLayout={clearOfSides} screenOptions={{ presentation: 'card', animation: 'fade' }}>
        {renderScreens(Stack, ReleasesAppStackCardScreens)}
      </Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'containedModal', animation: 'slide_from_bottom' }}>
        {renderScreens(Stack, containedModalScreens)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
