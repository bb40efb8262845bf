/*
 * Hands the computed flags to components through a React context. `useFF` answers for one flag,
 * while the developer hook gives the whole list and the functions that change overrides. Both go
 * through one private hook that insists on a provider.
 */
import { createContext, use } from 'react';
import type { FeatureFlag, FeatureFlagName } from './flags';

export type FeatureFlagsValue = {
  isFFEnabled(name: FeatureFlagName): boolean;
  getAllFeatureFlagsForDev(): FeatureFlag[];
  overrideFeatureFlagForDev(name: FeatureFlagName, value: boolean): Promise<void>;
  resetOverriddenFeatureFlagsForDev(): Promise<void>;
};

export const FeatureFlagsContext = createContext<FeatureFlagsValue | undefined>(undefined);

/**
 * `caller` only serves the error text, so that it names the hook that was used outside the
 * provider.
 */
function useFeatureFlags(caller: string) {
  const flags = use(FeatureFlagsContext);
  if (!flags) throw new Error(`${caller} must be used within a FeatureFlagsProvider`);
  return flags;
}

export const useFF = (name: FeatureFlagName) => useFeatureFlags('useFF').isFFEnabled(name);

export function useFeatureFlagInfoForDevOnly() {
  const context = useFeatureFlags('useFeatureFlagInfoForDevOnly');
  // `sort` works in place, so it gets a copy and the context's array keeps its order.
  const flags = [...context.getAllFeatureFlagsForDev()].sort((a, b) => a.name.localeCompare(b.name));
  return {
    eligibleFlags: flags.filter((flag) => flag.wasEligible),
    nonEligibleFlags: flags.filter((flag) => !flag.wasEligible),
    overrideFeatureFlag: context.overrideFeatureFlagForDev,
    resetOverriddenFeatureFlags: context.resetOverriddenFeatureFlagsForDev,
  };
}
