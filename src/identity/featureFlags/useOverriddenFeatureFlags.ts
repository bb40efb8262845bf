import { EventIds, log } from '#/foundation/logging';
import { DevModeStorageKeyNames, LocalStorage } from '#/foundation/storage';
import type { FeatureFlagName, FlagOverride } from './flags';

const Key = DevModeStorageKeyNames.OverriddenFeatureFlags;

const loadOverriddenFeatureFlags = async () =>
  JSON.parse((await LocalStorage.getItem(Key)) ?? '[]') as FlagOverride[];

const store = (overrides: FlagOverride[]) => LocalStorage.setItem(Key, JSON.stringify(overrides));

async function overrideFeatureFlag(name: FeatureFlagName, overriddenValue: boolean) {
  const others = (await loadOverriddenFeatureFlags()).filter((entry) => entry.name !== name);
  await store([...others, { name, overriddenValue }]);
  log.debug('Override feature flag', EventIds.OverriddenFeatureFlagAdded, {
    featureFlag: name,
    overriddenValue,
  });
}

const overrides = {
  loadOverriddenFeatureFlags,
  overrideFeatureFlag,
  resetAllOverriddenFeatureFlags: () => store([]),
};

export const useOverriddenFeatureFlags = () => overrides;
