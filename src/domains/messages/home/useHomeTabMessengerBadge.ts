import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useChatState } from '../connection/useChatState';

const HighestCount = 99;

export function getBadgeText(count: number | undefined) {
  if (!count) return undefined;
  return count > HighestCount ? `${HighestCount}+` : String(count);
}

/** The badge's look is that of all the home tabs. */
export const commonMessengerScreenOptions = (tabBarBadge?: string): BottomTabNavigationOptions => ({
  headerTitle: 'Messenger',
  tabBarBadge,
  tabBarAccessibilityLabel: tabBarBadge && `Messages, ${tabBarBadge} unread`,
});

/** Part of the first script: it must import nothing of the chat client. */
export function useHomeTabMessengerBadge() {
  return commonMessengerScreenOptions(useChatState(({ unreadChannels }) => getBadgeText(unreadChannels)));
}
