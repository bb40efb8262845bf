export const BottomSheetKeys = {
  ACTIONS: 'Actions',
  ASSET_PLAYER_V_2: 'AssetPlayerV2',
  CONFIRM: 'Confirm',
  RENAME: 'Rename',
  MOVE_TO_FOLDER: 'Move to folder',
  CREATE_FOLDER: 'Create folder',
  DOWNLOAD: 'Download',
  PROFILE: 'Profile',
  PROFILES: 'Profiles',
  JOIN_CHANNEL: 'JoinChannel',
  LIBRARY_FILTERS: 'LibraryFilters',
  PENDING_ITEMS: 'PendingItems',
  CREATE_CHANNEL: 'CreateChannel',
  CHANNEL_INFO: 'ChannelInfo',
  MESSAGE_MENU: 'MessageMenu',
  RELEASE_MIGRATION: 'ReleaseMigration',
  PAYEE_STATUS: 'PayeeStatus',
  PAYOUT_REQUEST: 'PayoutRequest',
} as const;
export type BottomSheetKey = (typeof BottomSheetKeys)[keyof typeof BottomSheetKeys];

const Keys = BottomSheetKeys;

/** The sheets that go when the named one shows, wherever they lie in the stack. */
export const DismissedBy: Partial<Record<BottomSheetKey, BottomSheetKey[]>> = {
  [Keys.ACTIONS]: [Keys.ASSET_PLAYER_V_2, Keys.PROFILE],
  [Keys.CONFIRM]: [Keys.ACTIONS],
  [Keys.CREATE_FOLDER]: [Keys.ACTIONS, Keys.MOVE_TO_FOLDER],
  [Keys.RENAME]: [Keys.ACTIONS],
  [Keys.DOWNLOAD]: [Keys.ACTIONS],
  [Keys.CHANNEL_INFO]: [Keys.ACTIONS],
  [Keys.CREATE_CHANNEL]: [Keys.ACTIONS],
  [Keys.RELEASE_MIGRATION]: [Keys.ACTIONS],
};
