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
export * from './findGetStreamChannel';
export * from './networkChannelData';
export * from './ownChannel';
export * from './screenLifecycle';
export * from './useChannelBotUserIds';
