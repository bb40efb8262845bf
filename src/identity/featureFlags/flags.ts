/**
 * Names the known flags and merges what the backend and a developer say about them. The result has
 * one entry for each known name, from which the request header is derived.
 */
export const FeatureFlagNames = {
  FeatureFlagForTest: 'MB_FeatureFlagForTest',
  DistributionEarnings: 'MB_DistributionEarnings',
  DistributionTrendsTikTokHighlights: 'D_TikTokTrendsMobile',
  StudioAI: 'E_StudioAI',
} as const;
export type FeatureFlagName = (typeof FeatureFlagNames)[keyof typeof FeatureFlagNames];

/** Asked from the backend. Only a developer's override can turn on one of the others. */
export const EligibleFeatureFlags: FeatureFlagName[] = [
  FeatureFlagNames.FeatureFlagForTest,
  FeatureFlagNames.DistributionEarnings,
  FeatureFlagNames.DistributionTrendsTikTokHighlights,
];

export type RemoteFlag = { name: string; isEnabled: boolean };
export type FlagOverride = { name: string; overriddenValue: boolean };
export type FeatureFlag = {
  name: FeatureFlagName;
  isEnabled: boolean;
  wasOverriddenLocally: boolean;
  /**
   * Tells whether the backend is asked about this flag, not whether it is on.
   */
  wasEligible: boolean;
};
export type FeatureFlags = ReadonlyMap<FeatureFlagName, FeatureFlag>;

export function computeFeatureFlags(remote: RemoteFlag[], overrides: FlagOverride[]): FeatureFlags {
  const compute = (name: FeatureFlagName): FeatureFlag => {
    const override = overrides.find((entry) => entry.name === name);
    // `??` passes over only a missing value, so an override of false beats a remote true. With
    // neither entry the flag is off.
    return {
      name,
      isEnabled: override?.overriddenValue ?? remote.find((entry) => entry.name === name)?.isEnabled ?? false,
      wasOverriddenLocally: override !== undefined,
      wasEligible: EligibleFeatureFlags.includes(name),
    };
  };
  // Goes through the known names, not the remote list, so unknown entries drop out and an empty
  // list still gives a full map.
  return new Map(Object.values(FeatureFlagNames).map((name) => [name, compute(name)]));
}

/**
 * Flags that are off are left out, so an absent name means off.
 */
export const getFeatureFlagsHeader = (flags: FeatureFlags) =>
  Object.fromEntries([...flags.values()].filter((flag) => flag.isEnabled).map(({ name }) => [name, true]));
