export { assetStore, resetAssetStore, setAsset, type ViewedAsset } from './assetStore';
export * from './channelInformation';
export * from './channelMembers';
export * from './ChannelPermissionsProvider';
export {
  channelPermissionsStore,
  resetPermissions,
  setPermissions,
  useChannelPermissionsFromStore,
  useChannelPermissionsStore,
  type ChannelPermissions,
} from './channelPermissionsStore';
export * from './chatStore';
export * from './constants';
export * from './findGetStreamChannel';
export * from './networkChannelData';
export * from './occupations';
export {
  openProfileBottomSheet,
  openProfilesBottomSheet,
  profileBottomSheetStore,
  profileChannelStore,
  profilesBottomSheetStore,
  useProfileBottomSheetStoreValues,
  useProfileChannelStore,
  useProfilesBottomSheetStoreValues,
  useProfilesSheet,
  type ProfilesItem,
  type ProfileOptions,
} from './profileSheetStores';
export * from './screenLifecycle';
export * from './useChannelBotUserIds';
