export type { PushData } from './destinations';
export { handlePushNotificationData } from './handlePushNotificationData';
export { PushNotificationKind } from './kinds';
export * from './pushService';
