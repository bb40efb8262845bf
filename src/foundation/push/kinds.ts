/**
 * Names the kinds of push notification once, as values and as a type; the table of destinations is
 * a Record over that type, so a kind added here needs an entry there to compile.
 */
export const PushNotificationKind = {
  AlbumReady: 'AlbumReady',
  MasterReady: 'MasterReady',
  StemCompleted: 'StemCompleted',
  MessageReceived: 'MessageReceived',
  NetworkInviteToConnect: 'NetworkInviteToConnect',
  ProjectMemberInvited: 'ProjectMemberInvited',
  SessionStarted: 'SessionStarted',
  ReleaseLinkReady: 'ReleaseLinkReady',
  ReleaseAlbumPlayCount: 'ReleaseAlbumPlayCount',
  ReleaseRejected: 'ReleaseRejected',
  ReleaseUpdatesAccepted: 'ReleaseUpdatesAccepted',
} as const;
export type PushNotificationKind = keyof typeof PushNotificationKind;
