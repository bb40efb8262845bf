import { lazyScreen, lazySheets, UnavailableScreen } from '#/core/navigators';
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
  {
    name: ScreenName.MessagesChannel,
    component: lazyScreen(() =>
      import('./channel/MessagesChannelScreen').then((module) => module.MessagesChannelScreen),
    ),
    getId: ({ params }) => params.channelId,
    options: { title: '' },
  },
  {
    name: ScreenName.ProjectsSearch,
    component: UnavailableScreen,
    options: { title: 'Channels' },
  },
  {
    name: ScreenName.ChannelNewMessage,
    component: UnavailableScreen,
    options: { title: 'New message' },
  },
  {
    name: ScreenName.NetworkUsersList,
    component: UnavailableScreen,
    options: { title: 'Browse TAVRO Network' },
  },
  {
    name: ScreenName.PhoneContactsList,
    component: UnavailableScreen,
    options: { title: 'Invite contact' },
  },
  {
    name: ScreenName.AssetViewer,
    component: lazyScreen(() =>
      import('./assetViewer/AssetViewerScreen').then((module) => module.AssetViewerScreen),
    ),
    getId: ({ params }) => `${params.channelId}-${params.chatAssetId}`,
    options: ({ route }) => ({ title: route.params.chatAssetTitle }),
  },
  {
    name: ScreenName.InviteContact,
    component: UnavailableScreen,
    options: { title: 'Invite' },
  },
  {
    name: ScreenName.UserAcceptInvitation,
    component: UnavailableScreen,
    options: { title: '' },
  },
  {
    name: ScreenName.InviteUsersToProject,
    component: UnavailableScreen,
    options: { title: 'Invite people' },
  },
  {
    name: ScreenName.RedirectProjectToChannel,
    component: UnavailableScreen,
    options: { title: '' },
  },
  {
    name: ScreenName.Thread,
    component: lazyScreen(() =>
      import('./thread/ThreadViewerScreen').then((module) => module.ThreadViewerScreen),
    ),
    options: { title: '' },
  },
];

export const MessagesAppStackSlideFromBottomModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.ImageViewer,
    component: lazyScreen(() =>
      import('./mediaViewers/ImageViewerScreen').then((module) => module.ImageViewerScreen),
    ),
    options: { headerShown: false, title: '', orientation: 'all' },
  },
  {
    name: ScreenName.VideoViewer,
    component: lazyScreen(() =>
      import('./mediaViewers/VideoViewerScreen').then((module) => module.VideoViewerScreen),
    ),
    options: { headerShown: false, title: '' },
  },
];

export const MessagesSheets = lazySheets(() => import('./sheets').then((module) => module.Sheets));
