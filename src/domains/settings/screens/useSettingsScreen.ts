import { Config, getAppVersion } from '#/core/config';
import { DevScreenName, ScreenName, navigate } from '#/core/navigation';
import { useAuth } from '#/identity';
import { useHandleSignOut } from '../useHandleSignOut';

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
