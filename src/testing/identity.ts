/*
 * Makes the account and the feature flags that a test hands to the providers, with `jest.fn`
 * behind the calls that a test may watch or answer differently.
 */
import type { Auth } from '#/identity/auth/AuthContext';
import type { FeatureFlagsValue } from '#/identity/featureFlags/FeatureFlagsContext';
import type { FeatureFlagName } from '#/identity/featureFlags/flags';

export const signedInAs = (userId: string) =>
  ({
    userProfile: { userId, email: `${userId}@example.com`, name: userId },
    isInitializing: false,
    signIn: jest.fn(async () => true),
    signOut: jest.fn(async () => {}),
    getAccessToken: jest.fn<Promise<string | null>, [refused?: string]>(async () => 'access-token'),
    // Fixed separately from `getAccessToken`: a test that changes the token there still gets this
    // header.
    getAuthorizationHeader: async () => ({ authorization: 'Bearer access-token' }),
  }) satisfies Auth;

export const flagsWith = (enabled: FeatureFlagName[]): FeatureFlagsValue => ({
  isFFEnabled: (name) => enabled.includes(name),
  getAllFeatureFlagsForDev: () => [],
  overrideFeatureFlagForDev: async () => {},
  resetOverriddenFeatureFlagsForDev: async () => {},
});
