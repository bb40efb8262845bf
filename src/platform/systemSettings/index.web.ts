import { showBlockingAlert } from '#/platform/systemAlert';
import type { SystemSettings } from './types';

// A page can't open the browser's settings.
const explain = (title: string, message: string) => showBlockingAlert({ title, message, button: 'OK' });

export const systemSettings: SystemSettings = {
  openAppPage: () => explain('App info', 'On a phone, this opens the system’s page about TAVRO.'),
  openNotifications: () =>
    explain('Notifications', 'On a phone, this opens the system’s notification settings for TAVRO.'),
};
