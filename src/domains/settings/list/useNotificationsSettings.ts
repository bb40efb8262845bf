import { showFailure } from '#/designsystem';
import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { systemSettings } from '#/platform/systemSettings';

const ReleasePackageId = 'com.tavro.mobile.app';

async function redirectToSettings() {
  try {
    await (Config.isDevBuild
      ? systemSettings.openAppPage()
      : systemSettings.openNotifications(ReleasePackageId));
  } catch (error) {
    showFailure();
    log.error('Failed to redirect to settings/notification', EventIds.NotificationRedirectFail, error);
  }
}

export const useNotificationsSettings = () => ({ redirectToSettings });
