import { UnavailableScreen } from '#/core/navigators';
import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';

export const MessengerHomeTabsScreen: TabEntry = {
  name: ScreenName.Messages,
  component: UnavailableScreen,
  options: { title: 'Messenger' },
};

export const SessionsHomeTabsScreen: TabEntry = {
  name: ScreenName.Sessions,
  component: UnavailableScreen,
  options: { title: 'Sessions' },
};

export const MessagesAppStackScreens: ScreenEntry[] = [
  { name: ScreenName.MessagesChannel, component: UnavailableScreen, options: { title: 'Conversation' } },
  { name: ScreenName.ChannelNewMessage, component: UnavailableScreen, options: { title: 'New message' } },
  { name: ScreenName.ProjectsSearch, component: UnavailableScreen, options: { title: 'Channels' } },
  { name: ScreenName.UserAcceptInvitation, component: UnavailableScreen, options: { title: 'Invitation' } },
  { name: ScreenName.RedirectProjectToChannel, component: UnavailableScreen, options: { title: 'Project' } },
];
