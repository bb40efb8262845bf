import { useEffect } from 'react';
import { getAppVersion } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import type { ScreenProps } from '#/foundation/navigation';
import { useAuth } from '#/identity';
import { useConfirmDeleteAccountBottomSheet } from '../deletion/useConfirmDeleteAccountBottomSheet';
import { getDeveloperScreens } from '../developerScreens';
import { SettingsList } from './SettingsList';
import { useSettingsHandlers } from './useSettingsHandlers';

export function SettingsScreen({ route }: ScreenProps<'Settings'>) {
  const { userProfile } = useAuth();
  const handlers = useSettingsHandlers();
  useConfirmDeleteAccountBottomSheet(route.params);
  useEffect(() => {
    if (!userProfile) log.error('Settings screen without any user profile', EventIds.SettingsScreenError);
  }, [userProfile]);

  if (!userProfile) return null;
  return (
    <SettingsList
      userProfile={userProfile}
      handlers={handlers}
      appVersion={getAppVersion()}
      isDevBuild={getDeveloperScreens().length > 0}
    />
  );
}
