/*
 * Attaches a user's id to logs and crash reports, and takes it off again when the user leaves.
 * Sign-out runs the listed steps, which also clear analytics, downloads, assets and stored flags;
 * a restore that finds no user calls `nameNobodyInReports` directly.
 */
import type { CustomAnalyticsService } from '#/foundation/analytics';
import { getOrCreateAssetManager } from '#/foundation/assets';
import { Config } from '#/foundation/config';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { TavroInternalEvent, appEvents } from '#/foundation/events';
import { deleteDownloads } from '#/foundation/files';
import { log } from '#/foundation/logging';
import { unregisterDeviceWithPreviousUserId } from '#/foundation/push';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';

export function nameUserInReports(userId: string) {
  log.setUserId(userId, false);
  BugsnagIntegration.setUser(userId);
  BugsnagIntegration.addMetadata('user', {
    supportAdminUrl: `${Config.supportAdminBaseUrl}/users/${userId}`,
    logglyUserUrl: Config.logLogglyUserSearchBaseUrl + userId,
  });
}

/**
 * In the sign-out steps this is listed after `analytics.reset()`, because it reads the anonymous
 * id from the same client.
 */
export function nameNobodyInReports(analytics: CustomAnalyticsService) {
  BugsnagIntegration.setUser(undefined);
  // The keys match those set in `nameUserInReports`, plus `subscription_plan`; a key added there
  // needs its `undefined` here.
  BugsnagIntegration.addMetadata('user', {
    supportAdminUrl: undefined,
    logglyUserUrl: undefined,
    subscription_plan: undefined,
  });
  log.setUserId(analytics.getUserAnonymousId(), true);
}

/** What takes a user off this device, beside their tokens. */
export const stepsToForgetUser = (analytics: CustomAnalyticsService) => [
  () => appEvents.emit(TavroInternalEvent.Auth.Logout),
  () => getOrCreateAssetManager().purge(),
  unregisterDeviceWithPreviousUserId,
  () => analytics.reset(),
  () => nameNobodyInReports(analytics),
  () => LocalStorage.removeItem(UserStorageKeyNames.FeatureFlags),
  deleteDownloads,
];
