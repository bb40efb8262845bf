import { initAnalytics } from '#/core/analytics';
import { getOrCreateAssetManager } from '#/core/assets';
import { BugsnagIntegration } from '#/core/crashReports';
import { handlePushNotificationData, initPushService } from '#/core/push';
import { navigationRef } from '#/core/navigation';
import { initAuthService } from '#/identity';
import { hardwareBack } from '#/platform/hardwareBack';
import { splashScreen } from '#/platform/splashScreen';

/** Runs once, before the first frame. The order matters: each step may use the ones before it. */
export function startUp() {
  BugsnagIntegration.start();
  splashScreen.hold();
  hardwareBack.setFallback(
    () => navigationRef.isReady() && navigationRef.canGoBack() && navigationRef.goBack(),
  );
  initPushService(handlePushNotificationData);
  const analytics = initAnalytics();
  const authService = initAuthService(analytics);
  getOrCreateAssetManager();
  return { analytics, authService };
}
