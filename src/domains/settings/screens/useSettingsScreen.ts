/*
 * Gathers what the settings list shows and does: the profile, signing out, the version and the way
 * to the feature flags.
 */
import { Config, getAppVersion } from '#/foundation/config';
import { DevScreenName, ScreenName, navigate } from '#/foundation/navigation';
import { useAuth } from '#/identity';
import { useHandleSignOut } from '../useHandleSignOut';

/**
 * Needs nothing from the hook, so one function serves every render.
 */
const openFeatureFlags = () => navigate(ScreenName.SettingsStack, { screen: DevScreenName.FeatureFlags });

export function useSettingsScreen() {
  const { userProfile } = useAuth();
  const { handleSignOut } = useHandleSignOut();
  return {
    userProfile,
    handleSignOut,
    openFeatureFlags,
    appVersion: getAppVersion(),
    isDevBuild: Config.isDevBuild,
  };
}
