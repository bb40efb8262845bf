/*
 * Connects the push client to the rest of the application. Once initialized, it announces
 * foreground notifications and taps as an event, and passes the data of a tap to the given handler
 * as well. Asking for permission is separate: the answer is remembered in local storage, which
 * decides whether a later launch asks again. The remaining functions pass the user's identity and
 * message triggers on to the client.
 */
import { Config } from '#/foundation/config';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { EventIds, log } from '#/foundation/logging';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';
import { pushClient } from '#/platform/push';
import type { PushData } from './destinations';

export const InAppMessagesTriggerKind = { NewFeatures: 'NewFeaturesV2' } as const;
export type InAppMessagesTriggerKind =
  (typeof InAppMessagesTriggerKind)[keyof typeof InAppMessagesTriggerKind];

/**
 * Adds this event's payload to the interface that the events module declares, so that `emit` and
 * its listeners agree on the type.
 */
declare module '#/foundation/events' {
  interface EventPayloads {
    [TavroInternalEvent.General.HasReceivedPush]: [data: PushData];
  }
}

let isInitialized = false;

/**
 * A foreground notification without data is still announced, as an empty object, so listeners need
 * not expect undefined.
 */
const announce = (data: PushData = {}) => appEvents.emit(TavroInternalEvent.General.HasReceivedPush, data);

export function initPushService(
  handleData: (data: PushData) => Promise<void>,
  getAccessToken: () => Promise<string>,
) {
  // Later calls are ignored along with their arguments; otherwise each would add listeners, and
  // one tap would be handled several times.
  if (isInitialized) return;
  isInitialized = true;
  pushClient.initialize(Config.oneSignalAppId, getAccessToken);

  pushClient.onForeground((notification, show) => {
    log.debug(
      'OneSignal: notification will show in foreground:',
      EventIds.PushNotificationWillShowInForeground,
      { notification },
    );
    show();
    announce(notification.additionalData);
  });
  pushClient.onTap((notification) => {
    log.debug('OneSignal: notification clicked:', EventIds.PushNotificationClickedNotification, {
      notification,
    });
    // A tap without data is neither announced nor handled, unlike a foreground notification.
    if (!notification.additionalData) return;
    announce(notification.additionalData);
    // A notification that leads nowhere is no crash, but left alone it would be reported as one.
    handleData(notification.additionalData).catch((reason: unknown) =>
      log.debug('The notification opened nothing', { reason }),
    );
  });
}

export async function promptUserForPushNotification(fallbackToSettings = true) {
  try {
    const hasAccepted = await pushClient.requestPermission(fallbackToSettings);
    // Reached only when the request gave an answer, yes or no. If it throws, the key stays unset
    // and the next validation asks again.
    await LocalStorage.setItem(AppStorageKeyNames.HasUserPromptedForPushNotification, 'true');
    log.debug('Notifications requested permission', EventIds.PushNotificationRequestedPermission, {
      hasAccepted,
    });
  } catch (error) {
    log.error('Notifications failed to request permission', EventIds.PushNotificationFailedToPrompt, error);
  }
}

/** Asks for permission once on a device, whatever the answer was. */
export async function validatePushNotification() {
  const hasAsked = await LocalStorage.getItem(AppStorageKeyNames.HasUserPromptedForPushNotification);
  // Not awaited, so the caller isn't held up while the user decides. The prompt catches its own
  // errors, so no rejection is left unhandled.
  if (!hasAsked) void promptUserForPushNotification();
}

export const registerDeviceWithUserId = (userId: string) => pushClient.login(userId);

export const unregisterDeviceWithPreviousUserId = () => pushClient.logout();

export const triggerInAppMessage = (key: InAppMessagesTriggerKind) => pushClient.addTrigger(key, 'true');
