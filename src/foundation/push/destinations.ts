/*
 * Turns the kind and payload of a push notification into a place to go: a screen with its
 * parameters, or an address outside the application. A table holds a function for each kind, and
 * related kinds share one. Functions that check for an id or address fall back to a tab of the
 * home screen when it is missing or empty. Nothing here navigates; the caller acts on the result.
 */
import { ScreenName } from '#/foundation/navigation/screenNames';
import type { PushNotificationKind } from './kinds';

type Payload = Record<string, unknown>;
export type PushData = { kind?: string; payload?: Payload | null };

export type Destination = { screen: ScreenName; params: object } | { outsideUrl: unknown };

const screen = (name: ScreenName, params: object): Destination => ({ screen: name, params });
/**
 * The tab travels as a parameter of the home screen: Messages becomes `{ screen: Home, params: {
 * screen: Messages, params: undefined } }`.
 */
const homeTab = (name: ScreenName, params?: object) => screen(ScreenName.Home, { screen: name, params });
/**
 * A function, so that each destination carries the time of its own tap and not that of loading the
 * module.
 */
const refresh = () => ({ refreshTimestamp: Date.now() });

const folderOrLibrary = ({ folderId }: Payload) =>
  folderId
    ? screen(ScreenName.LibraryFolder, { folderId, ...refresh() })
    : homeTab(ScreenName.Library, refresh());

const release = ({ upcCode, albumTitle }: Payload) =>
  upcCode ? screen(ScreenName.ReleaseInfo, { upc: upcCode, name: albumTitle }) : homeTab(ScreenName.Releases);

const Destinations: Record<PushNotificationKind, (payload: Payload) => Destination> = {
  StemCompleted: folderOrLibrary,
  MasterReady: folderOrLibrary,
  AlbumReady: ({ albumId }) =>
    albumId
      ? screen(ScreenName.LibraryAlbum, { albumId, ...refresh() })
      : homeTab(ScreenName.Library, refresh()),
  MessageReceived: ({ channelType, channelId }) =>
    channelType && channelId
      ? screen(ScreenName.MessagesChannel, { channelType, channelId })
      : homeTab(ScreenName.Messages),
  // Has no fallback: without a `userId` the screen still opens, with that parameter undefined.
  NetworkInviteToConnect: ({ userId }) =>
    screen(ScreenName.UserAcceptInvitation, { userId, doNotAutoAccept: true }),
  ProjectMemberInvited: ({ projectId, publicToken, privateToken }) =>
    screen(ScreenName.RedirectProjectToChannel, { projectId, publicToken, privateToken }),
  SessionStarted: ({ sessionUrl }) =>
    sessionUrl ? { outsideUrl: sessionUrl } : homeTab(ScreenName.Sessions),
  ReleaseLinkReady: release,
  ReleaseAlbumPlayCount: release,
  ReleaseRejected: release,
  ReleaseUpdatesAccepted: release,
};

/** Where a notification leads; nowhere when its kind is unknown. */
export const destinationOf = ({ kind = '', payload }: PushData) =>
  Object.hasOwn(Destinations, kind) ? Destinations[kind as PushNotificationKind](payload ?? {}) : undefined;
