/*
 * Lists the messenger's screens and sheets for the app's navigators. Each screen entry ties a
 * ScreenName to a component behind a dynamic import, so a screen's module is not pulled in by
 * loading this list. The imports pick out a named export, so renaming a screen component means
 * changing its entry too. Other code reaches a screen by its name, with the params that the entry
 * and the screen read.
 */
import { lazyScreen, lazySheets } from '#/core/navigators';
import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';

/**
 * No options are given here, so the title is left to the navigator.
 */
export const MessengerHomeTabsScreen: TabEntry = {
  name: ScreenName.Messages,
  component: lazyScreen(() => import('./home/MessengerScreen').then((module) => module.MessengerScreen)),
};

export const SessionsHomeTabsScreen: TabEntry = {
  name: ScreenName.Sessions,
  component: lazyScreen(() => import('./sessions/SessionsScreen').then((module) => module.SessionsScreen)),
  options: { title: 'Sessions' },
};

/**
 * An empty title is not the same as none: without one, the header would fall back to the screen's
 * name.
 */
export const MessagesAppStackScreens: ScreenEntry[] = [
  {
    name: ScreenName.MessagesChannel,
    component: lazyScreen(() =>
      import('./channel/MessagesChannelScreen').then((module) => module.MessagesChannelScreen),
    ),
    // Tells channels apart under one screen name. Going from channel A to channel B opens another
    // screen instead of changing the params of A's, while going to A from A stays on the same one.
    getId: ({ params }) => params.channelId,
    options: { title: '' },
  },
  {
    name: ScreenName.ProjectsSearch,
    component: lazyScreen(() =>
      import('./shareToProject/ProjectsSearchScreen').then((module) => module.ProjectsSearchScreen),
    ),
    options: { title: 'Channels' },
  },
  {
    name: ScreenName.ChannelNewMessage,
    component: lazyScreen(() =>
      import('./newMessage/ChannelNewMessageScreen').then((module) => module.ChannelNewMessageScreen),
    ),
    options: { title: 'New message' },
  },
  {
    name: ScreenName.NetworkUsersList,
    component: lazyScreen(() =>
      import('./contacts/NetworkUsersListScreen').then((module) => module.NetworkUsersListScreen),
    ),
    options: { title: 'Browse TAVRO Network' },
  },
  {
    name: ScreenName.PhoneContactsList,
    component: lazyScreen(() =>
      import('./contacts/PhoneContactsListScreen').then((module) => module.PhoneContactsListScreen),
    ),
    options: { title: 'Invite contact' },
  },
  {
    name: ScreenName.AssetViewer,
    component: lazyScreen(() =>
      import('./assetViewer/AssetViewerScreen').then((module) => module.AssetViewerScreen),
    ),
    // Channel and asset together make the identity, as in 'c1-a7', so two assets of one channel
    // get screens of their own.
    getId: ({ params }) => `${params.channelId}-${params.chatAssetId}`,
    // The title is taken from the params, so whoever navigates here has to pass chatAssetTitle
    // along.
    options: ({ route }) => ({ title: route.params.chatAssetTitle }),
  },
  {
    name: ScreenName.InviteContact,
    component: lazyScreen(() =>
      import('./invitations/InviteContactScreen').then((module) => module.InviteContactScreen),
    ),
    options: { title: 'Invite' },
  },
  {
    name: ScreenName.UserAcceptInvitation,
    component: lazyScreen(() =>
      import('./invitations/UserAcceptInvitationScreen').then((module) => module.UserAcceptInvitationScreen),
    ),
    options: { title: '' },
  },
  {
    name: ScreenName.InviteUsersToProject,
    component: lazyScreen(() =>
      import('./invitations/InviteUserToProjectScreen').then((module) => module.InviteUserToProjectScreen),
    ),
    options: { title: 'Invite people' },
  },
  {
    name: ScreenName.RedirectProjectToChannel,
    component: lazyScreen(() =>
      import('./invitations/RedirectProjectToChannelScreen').then(
        (module) => module.RedirectProjectToChannelScreen,
      ),
    ),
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

/**
 * A list of its own, so that a navigator can present these viewers differently from the stack
 * screens above. Both hide the header, and the image viewer also asks for all orientations.
 */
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

/**
 * The sheets come from one module and so load together, when lazySheets calls the import.
 */
export const MessagesSheets = lazySheets(() => import('./sheets').then((module) => module.Sheets));
