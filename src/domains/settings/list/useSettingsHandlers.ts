import { Config } from '#/foundation/config';
import { ScreenName, navigate } from '#/foundation/navigation';
import { openOutside } from '#/foundation/web/openOutside';
import { useAccountDelete } from '../deletion/useAccountDelete';
import { useLogOut } from '../signOut/useLogOut';
import { useNotificationsSettings } from './useNotificationsSettings';

export const handleSubscriptions = () => navigate(ScreenName.SettingsSubscriptions);

export function useSettingsHandlers() {
  const { redirectToSettings } = useNotificationsSettings();
  const { handleOpenDeleteAccountBottomSheet } = useAccountDelete();
  return {
    ...useLogOut(),
    handleAccountSettings: (): void => void openOutside(`${Config.webappUrl}/account`),
    handlePrivacy: (): void => void openOutside(`${Config.publicSiteUrl}/en/privacy/`),
    handleTermsOfService: (): void => void openOutside(`${Config.publicSiteUrl}/en/terms-of-service`),
    handleHelp: () => navigate(ScreenName.SettingsHelp),
    handleSubscriptions,
    handleRedirectToSettings: redirectToSettings,
    handleOpenDeleteAccountBottomSheet,
  };
}

export type SettingsHandlers = ReturnType<typeof useSettingsHandlers>;
