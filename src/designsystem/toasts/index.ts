export {
  addNotification,
  closeAllNotifications,
  notificationStore,
  useAddNotificationFromStore,
  useNotificationsFromStore,
  type NotificationEntry,
} from './notificationStore';
export { AnimatedWrapper, Notification } from './Notification';
export { NotificationProvider } from './NotificationProvider';
export { GeneralFailure, showFailure } from './showFailure';
