/*
 * Answers which features are on for a member, laying that member's own flags over the defaults.
 */
import { defineState, type World } from '../../kit/world';

export type Flags = Record<string, boolean>;

const Defaults: Flags = {
  MB_FeatureFlagForTest: false,
  MB_DistributionEarnings: true,
  D_TikTokTrendsMobile: true,
};

/** What differs from the defaults, by user. */
export const userFlags = defineState('featureFlags', (): Record<string, Flags> => ({}));

export function featureFlagsOf(world: World, userId: string | undefined, names: string[]) {
  const flags = { ...Defaults, ...(userId ? userFlags(world)[userId] : {}) };
  // A name that neither the defaults nor the member has is left out, not reported as false.
  return Object.entries(flags)
    .filter(([name]) => names.includes(name))
    .map(([name, isEnabled]) => ({ name, isEnabled }));
}
