import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { clearOfSides } from '#/core/navigators';
import { OpenableListItemProvider, SwipeableItemProvider } from '#/core/rows';
import { ReleasesHomeTabsScreen } from '#/domains/distribution';
import { LibraryHomeTabsScreen } from '#/domains/library';
import {
  MessengerHomeTabsScreen,
  SessionsHomeTabsScreen,
  useHomeTabMessengerBadge,
} from '#/domains/messages';
import { renderScreens } from '#/foundation/navigation';
import { useLaunchPrompts } from '../prompts/useLaunchPrompts';
import { useHomeTabScreenOptions } from './useHomeTabScreenOptions';
import { useLastScreenStorage } from './useLastScreenStorage';
import { useScreenListeners } from './useScreenListeners';

const Tabs = createBottomTabNavigator();

export function HomeTabs() {
  const { isInProgress, lastScreenName } = useLastScreenStorage();
  const { screenListeners } = useScreenListeners();
  const { homeTabScreenOptions } = useHomeTabScreenOptions();
  const messenger = { ...MessengerHomeTabsScreen, options: useHomeTabMessengerBadge() };
  const tabs = [LibraryHomeTabsScreen, messenger, SessionsHomeTabsScreen, ReleasesHomeTabsScreen];
  useLaunchPrompts();

  if (isInProgress) return null;
  return (
    <SwipeableItemProvider>
      <OpenableListItemProvider />
      <Tabs.Navigator
        initialRouteName={lastScreenName}
        screenOptions={homeTabScreenOptions()}
        screenListeners={screenListeners}
        screenLayout={clearOfSides}
      >
        {renderScreens(Tabs, tabs)}
      </Tabs.Navigator>
    </SwipeableItemProvider>
  );
}
