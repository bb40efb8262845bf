/*
 * Brings up the application's services in one synchronous pass. Crash reporting starts before the
 * rest, analytics is handed to the auth service, and push gets its token through that service. The
 * caller receives the two objects it needs later.
 */
import { DeveloperScreens } from '#/devtools/routes';
import { registerDeveloperScreens } from '#/domains/settings';
import { initAnalytics } from '#/foundation/analytics';
import { getOrCreateAssetManager } from '#/foundation/assets';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { navigationRef } from '#/foundation/navigation';
import { handlePushNotificationData, initPushService } from '#/foundation/push';
import { initAuthService } from '#/identity';
import { hardwareBack } from '#/platform/hardwareBack';
import { splashScreen } from '#/platform/splashScreen';

/** Runs once, before the first frame. The order matters: each step may use the ones before it. */
export function startUp() {
  BugsnagIntegration.start();
  splashScreen.hold();
  // The navigator must be ready before it can be asked whether it can go back.
  hardwareBack.setFallback(
    () => navigationRef.isReady() && navigationRef.canGoBack() && navigationRef.goBack(),
  );
  const analytics = initAnalytics();
  const authService = initAuthService(analytics);
  // A getter, so the token is asked for when needed and not fixed at start.
  initPushService(handlePushNotificationData, () => authService.getAccessToken());
  getOrCreateAssetManager();
  registerDeveloperScreens(DeveloperScreens);
  return { analytics, authService };
}
