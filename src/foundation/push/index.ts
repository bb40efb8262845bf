export { PushNotificationKind, type PushData } from './destinations';
export { handlePushNotificationData } from './handlePushNotificationData';
export * from './pushService';
