import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { renderScreens } from '#/core/navigation';
import { ReleasesHomeTabsScreen } from '#/domains/distribution';
import { LibraryHomeTabsScreen } from '#/domains/library';
import { MessengerHomeTabsScreen, SessionsHomeTabsScreen } from '#/domains/messages';

const Tabs = createBottomTabNavigator();
const tabs = [LibraryHomeTabsScreen, MessengerHomeTabsScreen, SessionsHomeTabsScreen, ReleasesHomeTabsScreen];

export function HomeTabs() {
  return <Tabs.Navigator>{renderScreens(Tabs, tabs)}</Tabs.Navigator>;
}
