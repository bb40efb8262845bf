/*
 * Shows an in-app message about new features at most once per message version, after enough use of
 * the application. At an opening it checks the stored version, records usage, and triggers the
 * message when the thresholds are met.
 */
import { EventIds, log } from '#/foundation/logging';
import { triggerInAppMessage, type InAppMessagesTriggerKind } from '#/foundation/push';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';
import { recordUsage, useAtOpening, type Opening } from './usage';

const DaysBeforeShowing = 2;
/**
 * Compared for equality with the stored value, so a new version makes the message due again.
 */
const MessageVersion = 'V2';
const ShownKey = AppStorageKeyNames.OneSignalInAppMessageHasDisplayedVersion;

async function showOneSignalInAppMessage(kind: InAppMessagesTriggerKind, opening: Opening) {
  try {
    // Returns before recordUsage, so nothing more is counted once this version has been shown.
    if ((await LocalStorage.getItem(ShownKey)) === MessageVersion) return;
    const usage = await recordUsage(
      {
        days: AppStorageKeyNames.OneSignalInAppMessageCountTimesAppOpened,
        majorAction: AppStorageKeyNames.OneSignalInAppMessageHasDoneMajorAction,
      },
      opening,
    );
    log.debug(
      'OneSignal New Features In-App Message data loaded',
      EventIds.OneSignalInAppMessageDataLoaded,
      usage,
    );
    if (!usage.hasDoneMajorAction || usage.countTimesAppOpened < DaysBeforeShowing) return;
    triggerInAppMessage(kind);
    // Stored after the trigger: if that throws, the version stays unmarked and a later opening
    // tries again.
    await LocalStorage.setItem(ShownKey, MessageVersion);
  } catch (error) {
    log.warn('Error loading OneSignal In-App message', EventIds.OneSignalInAppMessageErrorLoadingData, error);
  }
}

export const useShowOneSignalInAppMessage = (kind: InAppMessagesTriggerKind) =>
  useAtOpening((opening) => showOneSignalInAppMessage(kind, opening));
