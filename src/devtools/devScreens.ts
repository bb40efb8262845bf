// One script for all of them. Its name keeps it from being fetched ahead.
export { FeatureFlagsScreen } from '#/identity/featureFlags/screen/FeatureFlagsScreen';
export { AssetManagerScreen } from './assetCache/AssetManagerScreen';
export { BugsnagScreen } from './crashTest/BugsnagScreen';
export { ChangeEnvScreen } from './environment/ChangeEnvScreen';
export { EnvironmentSwitch } from './environment/EnvironmentSwitch';
export { LocalStorageScreen } from './localStorage/LocalStorageScreen';
export { WhoAmIScreen } from './whoAmI/WhoAmIScreen';
