import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import type { SystemSettings } from './types';

export const systemSettings: SystemSettings = {
  openAppPage: () => Linking.openSettings(),
  async openNotifications(packageId) {
    await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, {
      extra: { 'android.provider.extra.APP_PACKAGE': packageId },
    });
  },
};
