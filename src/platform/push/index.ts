import {
  LogLevel,
  OneSignal,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
} from 'react-native-onesignal';
import type { PushClient } from './types';

export const pushClient: PushClient = {
  initialize(appId) {
    OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.Debug.setAlertLevel(LogLevel.None);
    OneSignal.setConsentRequired(false);
    OneSignal.setConsentGiven(true);
    OneSignal.initialize(appId);
  },
  onForeground: (listener) =>
    OneSignal.Notifications.addEventListener(
      'foregroundWillDisplay',
      (event: NotificationWillDisplayEvent) => {
        event.preventDefault();
        listener(event.notification, () => event.getNotification().display());
      },
    ),
  onTap: (listener) =>
    OneSignal.Notifications.addEventListener('click', (event: NotificationClickEvent) =>
      listener(event.notification),
    ),
  requestPermission: (fallbackToSettings) => OneSignal.Notifications.requestPermission(fallbackToSettings),
  login: (userId) => OneSignal.login(userId),
  logout() {
    OneSignal.logout();
    OneSignal.Notifications.clearAll();
  },
  addTrigger: (key, value) => OneSignal.InAppMessages.addTrigger(key, value),
  getPushUserId: () => OneSignal.User.getOnesignalId(),
};
